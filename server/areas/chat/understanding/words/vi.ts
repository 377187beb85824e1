import type { Words } from '.';

export const vi: Words = {
  // amount
  oddNumber: /(?<=\p{L} )[-−]\d(?![\d.,]* ?(?:[€$£¥]|eur|usd))/u,

  // answer
  asBefore: /(?:cứ )?(?:để|giữ)(?: nguyên)? như (?:cũ|trước|ban đầu)/u,
  somethingElse: /khó quá|(?:việc )?khác/u,
  dont: /đừng(?: làm)?/u,
  calledOff: /khoan,? không|(?:thôi )?(?:bỏ đi|bỏ qua|khỏi)/u,
  starting: /làm (?:luôn|ngay|đây)/u,
  noInChats: /không phải bây giờ|khỏi(?: cần)?|để sau|không cần|có rồi/u,
  politeBefore:
    /và|à|khoan|chào|bạn(?: có thể)?|hãy|làm ơn|vui lòng|xin (?=hãy|vui lòng|nhắc)|giúp (?:mình|tôi)/u,
  politeAfter: /được (?:không|chứ)|nhé|nha|với|(?:giúp|giùm|hộ) (?:mình|tôi)(?: nh[éa])?|giùm(?: nh[éa])?/u,
  yes: /ừ|có|được|vâng/u,
  yesInChats:
    /chốt(?: vậy| luôn| đi)?|vậy (?:đi|nha|nhé)|uh|uk|uhm|dạ|ừm|ừa|ờ|ok(?:e|ê|i|ie)|thêm(?: đi)?|đúng(?: rồi)?/u,
  yesAnd: /cảm ơn|nhé|nha|ạ|đi/u,
  noFirst: /không|thôi/u,
  yesThen: /(?:và|cả|thêm) |nhưng (?:nhắc|thêm)/u,

  // bill
  instead:
    /(?<!\p{L})(?:from|von|de|da|từ)\P{L}*\d[\d.,]*\s*(?:\p{Sc}|\p{L}{1,6})?\s+(?=(?:up |down |rauf |hoch |runter )?(?:to|auf|à|a|lên|xuống|thành|đến|còn)\s)/u,
  paid: /(?:(?:đã|vừa|mới) )(?:trả|đóng|nộp)|(?:trả|đóng|nộp) (?:tiền|(?:\p{L}+ ){0,3}rồi)/u,
  toEnd: /(?<!(?:đã|vừa|mới|cũng) )(?:hủy|huỷ|ngưng|ngừng)(?![^,.]*(?:rồi|xong))/u,
  yearly: /bảo hiểm (?:xe|ô tô|nhà)/u,
  everything: /tất cả|tổng|còn lại/u,
  ending:
    /(?<!\p{L})(?:until|till?|bis|jusqu\p{L}*|hasta|fino|đến(?! hạn)|(?<!(?:tháng|tuần|năm) )tới)(?!\p{L})(?!['’ ]*(?:(?:à|ad?) )?(?:now|recently|jetzt|vor kurzem|présent|maintenant|ici|ahora|hace|ora|adesso|poco|nay|giờ|bây giờ)(?!\p{L}))/u,

  // correction
  keep: /vẫn còn|khoan|đợi đã/u,
  meant: /ý (?:mình|tôi) là/u,
  was: /là/u,
  putOff: /(?:nhắc )?(?:lát nữa|để sau|lúc khác)/u,

  // dose
  water: /nước|lít|ml/u,
  anyMedicine: /thuốc|viên/u,
  whatFor: /huyết áp|tuyến giáp|tim(?!\p{L})/u,
  unknown: /không (?:biết|rõ)/u,
  tooLate: /còn kịp|muộn quá/u,
  vague: /hủy|huỷ|hoàn tác|cái (?:đó|này)/u,
  planChange: /khi cần|tối đa|ngừng|dừng|thay vì/u,
  atWhatTime: /mấy giờ|khi nào|lúc nào/u,
  morningDose: /(?:buổi |mỗi )?sáng/u,
  noonDose: /(?:buổi )?trưa/u,
  eveningDose: /(?:buổi |mỗi )?tối/u,
  nightDose: /trước khi ngủ/u,
  twoAndAHalfLitres: /(?:2|hai) ?(?:l|lít) rưỡi/u,
  oneAndAHalfLitres: /(?:lít|(?<=1 ?)l) rưỡi/u,
  litre: /lít|litry/u,
  bottle: /(?<!\p{L})chai(?!\p{L})/u,
  glass: /(?<!\p{L})(?:cốc|ly)(?!\p{L})/u,
  ofWater: /nước/u,
  remedy: /kháng sinh|nhỏ (?:mắt|mũi|tai)|xịt mũi/u,
  secondDay: /ngày (?:thứ )?(?:hai|2)/u,
  thirdDay: /ngày (?:thứ )?(?:ba|3)/u,
  fourthDay: /ngày (?:thứ )?(?:tư|4)/u,
  allExcept: /trừ/u,
  doctorSaid: /bác sĩ (?:bảo|nói|dặn)/u,
  doseSize: /liều/u,
  moreOrLess: /giảm|tăng|nửa/u,
  nextDose: /nhưng|còn|và/u,
  retake:
    /(?:có nên|có cần|có phải|có được|được) uống (?:lại|bù|hai|2|thêm|gấp đôi)|uống (?:lại|bù|thêm|gấp đôi) (?:không|được không)/u,

  // focus
  howLongFocused: /tập trung.*(?:được|rồi)? ?(?:bao lâu|bao nhiêu|mấy (?:phút|tiếng|giờ))/u,
  back: /(?:quay lại )?làm (?:việc )?tiếp(?: (?:thôi|nào|đây|nhé))*|(?:mình |tôi |em )?(?:đã )?(?:quay lại|trở lại|về)(?: rồi| đây)+|(?:hết giờ|kết thúc|dừng) nghỉ(?: ngơi)?/u,
  allDone: /(?:mình |tôi )?(?:làm )?xong(?: rồi)?/u,
  cancel: /h(?:ủy|uỷ)(?: (?:đi|nó))*/u,
  for: /trong/u,
  oneMoment: /(?:chờ|đợi|khoan|tạm dừng|dừng (?:chút|tí|xíu))(?: (?:chút|tí|xíu|một chút|mình|đã|đi))*/u,
  goesOn: /tiếp(?: tục)?/u,
  halt: /(?:tạm )?dừng(?: lại)?/u,
  notAfterAll: /thôi|không|(?:làm )?tiếp(?: tục)?(?: đi)?/u,
  shouldIRest: /(?:mình )?(?:có )?nên nghỉ(?: chút| một chút)? không/u,
  stopTimer: /dừng(?: lại)?/u,
  howLongLeft: /còn (?:bao lâu|bao nhiêu phút|mấy phút)(?: nữa)?/u,
  pauseTimer: /nghỉ (?:một )?(?:chút|tí|xíu|lát)(?: đã| thôi)?|tạm dừng/u,
  resumeTimer: /tiếp tục(?: nào)?/u,
  oneMoreTimer: /(?:(?:và|thêm)\s*)*một cái(?:\s*(?:nữa|timer))*/u,
  longer: /thêm|nữa|đi|nha|nhé|cho mình/u,
  rest: /nghỉ|giải lao/u,
  besideRest:
    /cho|đổi|thành|kéo dài|mình|tôi|em|muốn|cần|đặt|hẹn giờ|nghỉ|ngơi|giải lao|tay|chút|tí|xíu|lát|một|đi|nha|nhé|thôi|giờ/u,

  // goal
  noGoal:
    /(?:not|\p{L}+n['’]t|nicht|pas|no es|non è|không phải(?: là)?)(?: (?:a|my|mein|un|mon|mi|il mio))* (?:goal|ziel|objectif|but|meta|objetivo|obiettivo|mục tiêu)/u,
  spring: /mùa xuân/u,
  summer: /(?:mùa )?hè/u,
  autumn: /mùa thu/u,
  winter: /mùa đông/u,
  endOf: /cuối /u,
  nextYear: /sang năm|năm mới|năm (?:sau|tới)/u,
  notIn: /(?:không|chưa) phải(?: trong)? /u,
  thisYear: /năm nay|cuối năm/u,
  doneVerb:
    /(?:đã|vừa|mới) (?:tiết kiệm|để dành|giảm|đọc|gọi|trả|đóng|mua|rửa|giặt|dọn|cắt|tưới|viết|chạy|gửi|bán|làm|ăn|uống)(?: được)?|(?:tiết kiệm|để dành|giảm|đọc|gọi|trả|mua|viết|chạy|làm) được/u,
  beforeDone: /mình|tôi/u,
  movedNow: /đổi|dời/u,

  // goodUntil
  toBuy: /mua/u,

  // greeting
  stop: /đừng|ngừng|thôi/u,
  greetMe: /chào (?:tôi|mình)|hỏi thăm (?:tôi|mình)|lời chào của bạn/u,
  toneWish: /(?:hãy )?(?:dùng|nói) (?:bằng )?giọng [ \p{L}]+/u,
  noGreetings:
    /(?:(?:thôi|từ nay) )?(?:đừng|không cần|khỏi|ngừng) (?:chào|hỏi thăm) (?:mình|tôi|tớ|em|anh|chị)(?: (?:nữa|đâu|nhé|nha|đi))*|(?:bỏ|tắt|thôi|không cần) lời chào(?: (?:nữa|nhé|nha|đi))*/u,
  warmTone: /ấm áp/u,
  professionalTone: /chuyên nghiệp/u,
  minimalTone: /ngắn/u,
  motivationalTone: /động viên|động lực/u,

  // habit
  deadline: /trước/u,
  perWeek: /(?:một|mỗi) tuần/u,

  // hour
  sameDay: /(?:vào )?(?:cùng|trong) ngày(?: (?:đó|hôm đó))?(?= (?:lúc |\d))|(?:vào )?(?:hôm|ngày) đó/u,
  due: /trước/u,
  morning: /nhịn ăn|dậy|đánh thức|(?<!đồ )ăn sáng|báo thức/u,
  nap: /ngủ trưa|chợp mắt/u,
  beginsEarly: /trường|đi (?:học|làm)/u,
  byDay: /họp|hẹn|phỏng vấn|khám|bác sĩ|ngân hàng/u,
  leaving: /ra khỏi nhà|xuất phát|dậy/u,
  evening: /ăn tối|xem phim|(?:cất|bỏ) điện thoại|đi ngủ/u,
  nightShift: /ca đêm|trực đêm/u,
  withFriends: /ăn tối|nhậu|liên hoan/u,
  exception: /trừ/u,
  again: /lại|lần nữa/u,
  fromTomorrow: /từ (?:ngày )?mai/u,
  fromNowOn: /từ (?:giờ|nay)(?: trở đi)?|luôn/u,
  wakeMe: /(?:gọi|đánh thức) (?:mình|tôi|em|anh|chị|tớ|con|tui) dậy/u,
  ends: /kéo dài|kết thúc/u,
  upTo: /(?:đến|tới)(?: lúc)?/u,
  noon: /trưa/u,
  leavesEarly: /chuyến bay|máy bay|bay|tàu|(?:ra|đến|tới|có mặt (?:ở|tại)) (?:sân bay|ga)(?!.* đón)/u,
  stillToGet: /mua /u,
  atMidnight: /pháo hoa|giao thừa/u,
  startOfMonth: /đầu/u,
  middleOfMonth: /giữa/u,
  doneBy: /trước/u,
  doneByHour: /trước trưa/u,
  toHour: /lúc/u,
  noHour: /giờ|tiếng|phút|người/u,
  toTime:
    /nhưng|bắt đầu(?= từ)|trước|trong|khoảng|tầm|vào|dịp|lúc|từ|đến|tới|(?<!(?<!\p{L})de )sang|(?<!hôm )qua/u,

  // household
  fridge: /tủ lạnh|tủ đông|ngăn (?:đá|mát|đông)/u,
  cabinet: /tủ (?:đồ|thuốc)/u,
  freezer: /ngăn (?:đá|đông)|tủ đông/u,
  wasted: /vỡ|bể|vứt|quăng|(?:đổ|bỏ) (?:.* )?đi|hỏng|hư|thiu|mốc|ôi/u,
  anew: /mua|mới/u,
  came: /(?:mới|vừa|đã) mua|(?:mới|vừa) (?:đi )?(?:chợ|siêu thị)|mua.* (?:rồi|về|xong)/u,
  low: /sắp|gần|đủ/u,
  expiring: /hết hạn/u,
  used: /vứt|mang\p{L}+|bue?s?|ăn|uống|dùng|chiên|nấu/u,
  takenOut: /lấy(?: .+)? (?:khỏi|từ|trong) tủ (?:lạnh|đông)/u,
  all: /hết|không còn|tất cả/u,
  theLast: /nó/u,
  left: /còn/u,
  more: /thêm/u,
  unmeasured: /uv|gió|sương mù|độ ẩm|phấn hoa|mưa đá|mặt trời (?:mọc|lặn)/u,
  aPart: /một (?:ít|phần|vài)|vài|phần lớn|hầu hết/u,

  // meal
  asMuch: /gấp|lần/u,
  nothing: /(?<=(?:chưa|không) ăn )gì(?: (?:cả|hết))?/u,
  uneaten: /để lại|chừa/u,
  without: /không|chưa|xóa|xoá|bỏ/u,
  also: /sau đó|^rồi|thêm|nữa|cũng|^(?:và|với)/u,
  only: /chỉ|thôi/u,
  otherDiet: /lò vi sóng|dị ứng/u,
  caloriesOf: /(?<!(?:nay|qua|giờ|mình|tôi) )(?:có|chứa) (?:bao nhiêu|mấy) (?:calo|kcal)/u,
  isOk: /có sao không/u,
  wasHad: /đã|rồi|vừa|mới|qua|nay/u,
  toCome: /ngày (?:mai|kia|mốt)|sáng mai|trưa mai|tối mai/u,
  asGoal: /mục tiêu/u,
  nextMeal: /sáng|trưa|tối/u,
  insteadOf: /thay vì|thay cho/u,
  apartFrom: /ngoại trừ|trừ/u,
  nextPart: /nhưng|mà/u,
  kcal: /calo(?!\p{L})/u,
  notSo: /không|thật ra/u,
  foodWas: /là/u,
  aroundFood:
    /mình|tôi|tớ|em|tui|đã|vừa|mới|ăn|uống|là|có|không phải|cái|quả|trái|tô|bát|chén|đĩa|dĩa|ly|cốc|chai|lon|lát|miếng|phần|suất|chỉ|thôi|rồi|bữa|này|hôm nay|(?:sáng|trưa|tối)(?: nay)?|thật ra|xin lỗi|khoảng|và|với|nhưng|mà|nhỏ|lớn|đi|gì(?: (?:cả|hết))?/u,
  mealPlan: /(?:lên|làm|soạn) thực đơn .*(?:giúp|cho) (?:mình|tôi|em|tớ)/u,
  weEat: /(?:mình |nhà mình |cả nhà )?(?:ăn|nấu|làm) /u,
  letsEat: /nhé|nha|đi/u,
  meatless: /(?:món|đồ|ăn|nấu) (?:\p{L}+ )?chay|không thịt/u,
  meat: /bò(?!\p{L})|gà|thịt|trứng|ốp la|tôm|cá(?!\p{L})(?! chua)|lạp|xúc xích|chả|giò|gỏi cuốn|bánh chưng|bún xào/u,
  light: /thanh đạm|nhẹ bụng|nhẹ nhàng/u,
  lightDish: /canh|gỏi|rau/u,
  withoutIt: /không (?:có|ăn|cho|bỏ)|đừng|ngoài|trừ/u,
  byOthers:
    /(?:(?:các |mấy |lũ |bọn )?(?:con(?: (?:trai|gái|chó|mèo))?|bọn nhỏ|vợ|chồng|mẹ|bố|ba|má|anh trai|em trai|em gái|chị gái|bạn trai|bạn gái)(?: (?:mình|tôi|em|tớ|anh))?) (?:đã |vừa |mới )?(?:ăn|uống)/u,

  // medicine
  otherOne: /còn|khác|thứ hai/u,
  oneMeal: /sáng|trưa|tối/u,
  takes: /uống/u,
  strength: /ml|đơn vị/u,
  seenThere: /hộp|ảnh|hình|uống rồi|để sau/u,
  pointing: /gấp đôi|cái|viên|loại|kia|khác|này|đó|màu|xanh|trắng|đỏ|vàng|hồng|nhỏ|to|như mọi khi/u,
  doseUnit: /đơn vị|viên|giọt|nhát(?: xịt)?|lần xịt/u,
  andAHalf: /rưỡi/u,
  eachDay: /(?:một|trong|\/) ?ngày/u,
  unsure: /nghỉ|gấp đôi|giảm nửa|từ(?= thứ| chủ)/u,
  nearTime: /trước|sau|khoảng/u,
  atWeekend: /(?:vào )?(?:cuối tuần|thứ bảy|chủ nhật)/u,
  orSo: /đến|tới|hoặc|và|lần/u,
  withFood: /(?:lúc |khi )?(?:bụng )?đói|(?:trước|trong|sau) (?:khi ăn|bữa (?:ăn|sáng|trưa|tối)|ăn)/u,
  removes: /hủy|huỷ|hoàn tác|xóa|xoá|bỏ/u,
  movesIt: /đổi|chuyển|dời/u,
  adds: /thêm|nữa|cũng|(?<=^[\s,]*)và/u,
  called: /tên/u,
  aroundMedicine:
    /là|tên là|kế hoạch|mình uống|uống|mỗi ngày|lúc|đổi (?:thành|sang)|chỉ|liều|thuốc|vào|mỗi|và|một|cử/u,

  // memory
  noted: /(?:đã|có) (?:ghi|note|lưu)/u,
  familyMemory: /mẹ|bố|ba|chị gái|anh trai|em gái|em trai|con trai|con gái|vợ|chồng|gia đình/u,
  friendsMemory: /bạn thân|bạn trai|bạn gái|đồng nghiệp|sếp|hàng xóm/u,
  goalMemory: /mục tiêu|mình muốn|tôi muốn/u,
  preferenceMemory: /thích|ghét|ăn chay|dị ứng/u,
  momentsMemory: /hôm qua|năm ngoái|khi còn/u,
  asksFor: /gì|đâu|ai|nào|mấy|bao nhiêu/u,
  parked: /(?:đỗ|đậu|gửi|để) xe|xe (?:để|đỗ|đậu|gửi)|xe/u,

  // plan
  enough: /thế thôi/u,

  // reserve
  nearly: /suýt/u,
  closed: /đóng cửa/u,
  notYet: /(?:vẫn )?chưa/u,
  dontForget: /(?:đừng|không) quên/u,
  asksFirst: /có phải|tại sao|bao nhiêu|khi nào|mấy giờ|(?:hôm|bữa|ngày) nào|chừng nào/u,
  asks: /ở đâu|(?<!\p{L})(?:ai|gì)$|(?<!\p{L})còn (?:việc )?gì(?!\p{L})|không nhớ|(?<!\p{L})chưa$/u,
  wishesFirst: /hủy|huỷ|đổi|thêm|xóa|xoá/u,
  wishes: /nhắc (?:mình|tôi)/u,
  reserve: /không|đừng|chưa|trừ|thay vì|nếu|khi|tối đa|hoặc|nhưng|khỏi/u,
  stopping: /ngừng|ngưng|dừng|quên|đến|tới/u,
  cant: /bận|kẹt|thì không/u,
  kept: /^(?:xó?a|xoá|bỏ|hủy|huỷ)(?!\p{L}).*[,;.!?…–-] *.*(?:giữ|để)(?: (?:lại|nó|nguyên|đó))*(?: đi)?[\s.!。！]*$/u,
  leaveIt:
    /^đừng (?:xó?a|xoá|hủy|huỷ|bỏ|dời|đánh dấu|thêm|vứt)(?!\p{L})|(?<!\p{L})(?:không|chưa) (?:bị )?(?:hủy|huỷ)(?: [^,;.]+)?$/u,
  not: /(?:không|chưa)(?!(?: (?:nhỉ|ta|vậy|ha|hả|nữa))?[\s.?]*$)/u,
  although: /dù/u,
  and: /và/u,
  but: /nhưng/u,
  has: /có|còn/u,
  iOrWe: /mình/u,
  noneOfIt: /không|chưa|đừng/u,
  stillThere: /hết hàng|(?:vẫn|thì vẫn|vẫn còn) còn|vẫn còn/u,
  stillHas: /vẫn còn/u,
  butSo: /quên|trước/u,

  // setting
  switch: /tắt|bật/u,

  // shift
  earlier: /sớm hơn|sớm/u,
  later: /delay(?:ed)?|trễ hơn|muộn hơn|dời|lùi|hoãn|đẩy/u,

  // task
  both: /(?:cả )?hai(?: (?:việc|cái)(?: đó)?)?/u,
  it: /(?:cho )?(?:đến|tới) (?:lúc|hôm|ngày) (?:đó|ấy)|chỉ|không|nó|đâu|việc (?:này|đó)|cái (?:này|đó)/u,
  skips: /bỏ qua|ngừng/u,
  bothOf: /cả hai/u,
  ahead: /trước/u,
  wholeList: /danh sách|còn|(?:việc|lịch) của/u,
  asksWeekday: /thứ mấy/u,
  until: /đến|tới|trước/u,
  likeATime: /^(?:sau|trước|khi|mỗi)\s|^tiếng nữa/u,
  usedUp: /hết/u,
  forget: /quên/u,
  shoppingList: /danh sách (?:mua|đi chợ)|(?:cần|phải) mua (?:gì|những)/u,
  onlyNext: /(?:chỉ )?(?:riêng )?(?:cái|việc|tuần|lần) này(?: thôi)?/u,
  forGood: /tất cả/u,
  cancelled: /(?:bị )?(?:hủy|huỷ|nghỉ)(?: mất)? rồi|bị (?:hủy|huỷ)/u,
  toChange: /đổi tên|xóa|xoá/u,
  once: /(?:chỉ )?(?:riêng )?lần này(?: thôi)?/u,
  betweenFeasts: /giữa giáng sinh/u,
  bothTo: /cả hai (?:sang|qua|vào)/u,
  toBring: /mang(?!.* (?:đến|tới|cho|về) )/u,
  allOfThem:
    /(?:hết |những |tất cả |các |mọi )*việc còn lại|mọi (?:việc|thứ)|(?:tất cả|hết|toàn bộ)(?: (?:các |mọi )?việc)?/u,
  behindAll: /sang(?: ngày)? \d+|của|còn(?: lại)?/u,
  allButThese: /tất cả|hết/u,
  butThese: /trừ|không/u,
  noteTo: /vào /u,
  toArrange: /^(?:đặt|gọi|mua|in|xác nhận)(?!\p{L})/u,
  alarmOff: /(?:tắt|hủy|huỷ|xóa|xoá|bỏ) (?:[\p{L}\d:]+ ){0,3}báo thức/u,
  asksWhen: /khi nào|mấy giờ|bao giờ|(?:hôm|ngày) nào/u,
  freeTime: /rảnh|tới/u,
  soLongBefore: /(?:ngày|tuần) trước(?: khi)?/u,
  isListed:
    /(nó|cái đó|việc đó) (?:vẫn|còn) (?:còn|như cũ|diễn ra)(?: không| chứ)?|(.+?) (?:đã )?có (?:trong|ở) danh sách(?: .+)? (?:không|chưa)/u,
  notNeeded: /(?:mình |tôi )?(?:không cần|khỏi)(?: phải)? (.+?)(?: nữa)?/u,
  thereIsNo: /^không có/u,
  daysLong: /ngày|tuần/u,
  taskToBuy: /^mua\s+/u,
  at: /lúc/u,

  // telling
  subject: /anh ấy|cô ấy/u,
  finiteVerb: /đến|bắt đầu|khởi hành|mở cửa|đóng cửa|gặp nhau/u,
  noThing: /toi|chi|tại sao/u,
  weakOrder: /tạo/u,
  aboutText: /tóm tắt|dịch|giải thích/u,
  reminder: /nhắc/u,
  over: /rồi|xong|vừa|mới/u,
  beforeThat: /trước (?:khi|buổi|cuộc|bữa|chuyến|lịch|giờ)/u,
  loss: /đám tang|đám ma|hỏa táng|ly hôn|mất rồi|qua đời|sảy thai|trượt|rớt/u,

  // topic
  another: /(?:thêm )?(?:một )?(?:chuyện |cái )?(?:khác|nữa)(?: đi)?/u,
  question: /(?:cho|với|gặp|là) ai$/u,
  pregnant: /(?:có|mang) (?:thai|bầu)/u,
  afraidOfIt: /sợ|lo (?:quá|lắng)|không muốn|không biết (?:làm|phải)/u,
  lossTopic:
    /(?<!cây(?: \p{L}+){0,3} )(?:mẹ|má|bố|ba|cha|ông|bà|bác|cô|chú|dì|cậu|anh|chị|em|vợ|chồng|bạn|chó|mèo|cún)(?: (?!đang|bị|không|chưa|làm|ví|điện)\p{L}+){0,3} (?:(?:mới|vừa|đã) )*(?:mất|chết)(?: (?:rồi|hôm qua|sáng nay|tối qua))*(?=[\s.!,]*$)|qua đời|sảy thai|sẩy thai|(?:bố|mẹ|anh|chị|em|bạn)(?: \p{L}+){0,2} (?:đã )?tự tử(?: rồi)?(?=[\s.!,]*$)/u,
  allIsLostTopic:
    /(?<=^|[,.;:!…-] ?)(?:(?:tất cả|mọi (?:thứ|chuyện)) (?:đã )?(?:kết thúc|chấm hết|hết|sụp đổ)(?: rồi)?|(?:mình|tôi|em) (?:bỏ cuộc|hỏng hết|bị đuổi việc)(?: rồi)?|(?:anh|cô) ấy (?:bỏ )?đi rồi|chỉ (?:có )?rượu (?:mới )?giúp(?: được)?(?: mình| tôi)?|kết quả(?: \p{L}+){0,2}:? (?:\p{L}+ )?ung thư)(?=[\s.!,…]*$)/u,
  noiseTopic:
    /^(?:\p{L}+\s)?(?:tiếng ồn|kẹt xe|tắc đường)(?: này)?[\s,.!…:]+(?:tôi |mình )?(?:không|ko) chịu nổi nữa[\s.!…]*$/u,
  atLimitTopic:
    /(?:[2-9]|hai|ba|bốn|mấy) ngày (?:rồi )?(?:nay )?(?:không|chưa) ăn(?: gì)?|(?:không|ko|chẳng) (?:thể )?(?:chịu|cố|gắng|trụ|gượng)(?: đựng)? (?:nổi|được) nữa|(?:chịu hết|hết chịu) nổi/u,
  birthdayTopic:
    /hôm nay (?:là )?sinh nhật (?:của )?(?:mình|tôi|em|tớ|t)|sinh nhật (?:của )?(?:mình|tôi|em) hôm nay|chúc mừng sinh nhật/u,
  feastTopic:
    /(?<=^(?:\S+ ){0,2}|[.!,] )(?:(?:giáng sinh|noel|năm mới|cuối tuần) (?:vui vẻ|an lành|ấm áp|hạnh phúc|an khang)|chúc (?:mừng )?(?:năm mới|giáng sinh|tết))/u,
  goodNightTopic: /ngủ ngon(?! không)|(?:mình|tôi) đi ngủ/u,
  howAreYouTopic: /ngủ ngon không\s*\?|bạn khỏe không|bạn (?:khỏe|khoẻ) không|bạn thế nào/u,
  writeTopic: /viết (?:giúp|hộ)|viết (?:email|thư|tin nhắn)/u,
  abilitiesTopic: /bạn làm được gì|giúp|bạn (?:có thể )?(?:làm|giúp) (?:được )?gì/u,
  alwaysHereTopic: /bạn (?:có )?(?:ngủ|nghỉ)/u,
  whoAreYouTopic:
    /bạn là ai|(?:bạn|con|em|cháu) tên (?:là )?gì|tên (?:của )?bạn|bạn (?:là người|mấy tuổi|bao nhiêu tuổi)/u,
  nowTopic: /(?:mấy giờ|(?:thứ|ngày) mấy)(?=[\s-]*(?:$|[?.,!]|(?:rồi|vậy|nhỉ)(?!\p{L}|.* ở \p{L})))/u,
  jokeTopic: /kể chuyện cười|(?:chuyện|truyện) (?:gì )?(?:cười|vui)|làm mình cười|điều thú vị/u,
  storyTopic: /kể chuyện|kể (?:cho mình |một )*(?:chuyện|truyện)(?! cười)/u,
  poemTopic: /bài thơ|bài hát|hát (?:cho|đi)/u,
  gameTopic: /chơi|câu đố|trò chơi/u,
  cheerTopic: /động viên|cổ vũ/u,
  badNewsTopic:
    /thi (?:trượt|rớt)|tin buồn|(?:sinh thiết|xét nghiệm hiv)(?: \p{L}+){0,4} dương tính|(?:khối )?u (?:là )?ác tính|(?:bị|mắc) ung thư|giai đoạn cuối|(?:đang )?nằm viện|bị đột quỵ|phòng hồi sức|(?:ngoại tình|lừa dối (?:tôi|mình|em))|tái nghiện|ung thư (?:đã )?(?:tái phát|quay lại)|(?:đám tang|đám ma|ly hôn) xong|thi xong rồi,? trượt|mất việc|(?:thi trượt|trượt rồi)|(?:anh ấy|cô ấy) (?:đi|bỏ mình) rồi|hôm qua (?:thật )?(?:tệ|kinh khủng)/u,
  goodNewsTopic:
    /tin vui|(?:u )?lành tính|sinh thiết âm tính|được nhận (?:việc|vào)|đậu rồi|thi đậu|trúng tuyển|đậu (?:phỏng vấn|đại học)|có thai/u,
  waitTopic:
    /^(?:đợi|chờ)(?: (?:chút|tí|một chút|một phút|mình))*(?=[\s.!]*$)|^(?:(?:hey|hi|alo)[\s,!]+)?(?:bạn (?:còn |có )?(?:ở )?(?:đó|đây) (?:không|ko|k))(?=[\s?!.]*$)/u,
  complaintTopic: /không phải (?:thế|vậy)|sai rồi|bạn không hiểu/u,
  weatherTopic: /thời tiết|trời (?:mưa|nắng)|có mưa/u,
  sleeplessTopic: /mất ngủ|không ngủ được/u,
  badNightTopic: /ngủ không ngon|ngủ (?:ít|không đủ)/u,
  hungryTopic: /đói|ăn gì/u,
  quarrelTopic: /chia tay|cãi nhau/u,
  dreamTopic: /(?:mình|tôi) muốn (?:học|đi du lịch|thay đổi|bỏ)/u,
  languagesTopic: /bạn (?:có )?(?:nói|biết|hiểu)(?: được| nói)? tiếng/u,
  yourMoodTopic: /bạn (?:có )?(?:giận|sợ|buồn|mệt|cô đơn)/u,
  stuckTopic: /trì hoãn|không (?:bắt đầu được|muốn làm gì)|lười|(?:mình|tôi) không muốn/u,
  overwhelmedTopic: /quá tải|quá nhiều việc|ngập đầu|nhiều việc quá/u,
  distractedTopic: /mất tập trung|không tập trung|xao nhãng/u,
  tellingTopic: /không (?:cần|muốn) (?:nghe )?lời khuyên/u,
  tipTopic: /lời khuyên|mẹo/u,
  anxiousTopic: /lo lắng|lo quá|sợ/u,
  boredTopic: /chán/u,
  forgetfulTopic: /hay quên|quên (?:hết|mất|suốt)/u,
  lateTopic: /trễ|muộn (?:rồi|mất)/u,
  loveTopic: /yêu bạn|bạn (?:dễ thương|tuyệt)/u,
  thanksTopic: /cảm ơn|cám ơn|cam on/u,
  byeTopic: /tạm biệt|hẹn gặp lại/u,
  greetingTopic: /xin chào|chào|alo/u,
  notFineTopic: /(?:mình |tôi |em )?không (?:được )?(?:ổn|khỏe|khoẻ)(?: lắm)?/u,
  fineTopic: /ổn|(?:mình )?(?:khỏe|khoẻ)/u,
  laughTopic: /kkk+/u,
  noTopic: /xin lỗi|dừng lại|không|không có gì|thôi/u,
  okayTopic: /vâng|ừ|được|tuyệt|đúng(?: rồi)?|ừm/u,
  aboutYouTopic: /bạn (?:có|nghĩ|thấy|thích|tin|biết)|còn bạn|bạn (?:đang|hay)|bạn(?=[^?]*\?)/u,
  acquaintance: /hàng xóm|đồng nghiệp|thầy|cô giáo|sếp/u,
  myself: /nhớ/u,
  personal: /bạn|cũng|chẳng|đời|mãi/u,
  toLookUp: /ở đâu|mấy giờ|bao (?:nhiêu|lâu|xa)|khi nào|là gì|(?:làm (?:sao|thế nào)|cách nào) để/u,
  canYou: /bạn có thể/u,
  iAm: /[Mm]ình tên(?: là)?|[Tt]ôi tên(?: là)?/u,

  // wish
  ofOneself: /mình (?:thấy|đang)|tôi (?:thấy|đang)|(?:chẳng|không) biết/u,
  toList: /danh sách|tủ lạnh/u,
  andThen: /và|rồi|sau đó/u,
  leadsOver: /vậy|rồi/u,
  exclaims: /à|khoan/u,
  noteIt:
    /(?:ghi|thêm|note|lưu|bỏ|cho)(?: nó| cả hai| hết)?|(?:đặt|tạo)(?: lời)? nhắc(?: nhở)?|nhắc (?:mình|tôi)/u,
  intoList: /(?:vào|vô) (?:lịch|danh sách|list|tủ lạnh)(?: mua)?/u,
  aLittle:
    /lại|vào|vô|(?:giúp|giùm|dùm|hộ|cho|với)(?: (?:mình|tôi|tui|em|anh|chị|cô|chú|bác|ông|bà|cháu|con|t|mik))?|mua|nha|nhé|nghe|với/u,

  // meal
  mealGone: /xóa|xoá|bỏ|(?:không|chưa) ăn/u,

  // medicine
  forWhom: /cho/u,

  // reserve
  reserveException: /ngoại trừ|trừ|(?<=(?<!\p{L})(?:ăn|uống|dùng) .*)chỉ còn|nhưng/u,

  // oddDose
  took: /đã uống|uống (?:\p{L}+ )?rồi/u,
  takenOtherwise:
    /uống(?!\p{L})(?:(?:(?! (?:và|rồi) )[^,.;:!?])* (?:(?:hai|ba|[2-9]) lần(?! (?:một|mỗi|\/))|gấp đôi|quá nhiều|nhầm|thay (?:vì|cho))|(?: có| chỉ)? (?:một )?nửa(?! (?:tiếng|giờ|đêm))|.* (?:bị )?(?:nôn|ói))(?!\p{L})/u,
  addMedicine: /thêm (?:một )?(?:loại )?thuốc(?: mới)?/u,
  tookOthers: /uống (?:nhầm )?thuốc của (?:chồng|vợ|mẹ|bố|ba|má|bà|ông|con|anh|chị|em)(?: \p{L}+)?(?: rồi)?/u,
  gotMedicine: /(?:đã |vừa |mới )mua/u,
  takesLater: /lát nữa|tí nữa|chút nữa|để sau|tối nay|(?:ngày|sáng|tối) mai/u,
  refill: /đặt/u,
  tookOrMissed: /đã|chưa|quên|rồi|qua/u,
  notOrOnly: /không|đừng|khỏi|chỉ|cách ngày/u,
};
