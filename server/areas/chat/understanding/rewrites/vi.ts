import { GREETED, type Rewrite } from './rewrite';

export const vi: Rewrite[] = [
  [
    /^(?:x[oó][aá] (?:sạch|trắng|trống)|dọn (?:sạch|trống)) danh sách(?: của (?:mình|tôi))?(?=[\s.!]*$)/iu,
    'xóa hết việc',
    'Xóa sạch danh sách',
  ],
  // Lessons come every week.
  [
    /(?<!(?:mỗi|hàng|đến|từ) )(?<!\p{L})(?=thứ \p{L}+ và thứ \p{L}+ (?!này|tới|sau)[^.!?]*\d[^.!?]*(?:học thêm|lớp học|học đàn|học bơi)(?!\p{L}))/iu,
    'mỗi ',
    'Thứ tư và thứ sáu 18:30 đón con học thêm',
  ],
  [/^cứ (?=(?:chủ nhật|thứ|cuối tuần)(?!\p{L}))/iu, 'mỗi ', 'Cứ chủ nhật 8h sáng gọi video cho ông bà'],
  [GREETED, '', 'Chào bạn, nhắc mình gọi ngân hàng', 'Dạ nhắc mình gọi ngân hàng'],
  [/(?<=(?<!\p{L})nhắc )(?:anh|chị)(?= (?:\d|\p{Ll}))/gu, 'mình', 'Một tuần sau nhắc chị tái khám'],
  // Said of oneself
  [
    /(?<!\p{L})(?:kêu|gọi|dựng|réo) (?:mình|tôi|tui|em|anh|chị|t|e) (?=dậy(?!\p{L}))/giu,
    'gọi mình ',
    'Em nằm chút, 20 phút nữa kêu em dậy',
  ],
  [
    /^((?:\d|sáng|trưa|chiều|tối|nửa)[^,]{1,25}?) gọi mình dậy(?=\s*(?:$|[,.!]|(?:đi|nha|nhé|giùm|với)(?!\p{L})))/giu,
    'gọi mình dậy $1',
    'Sáng mai 6 rưỡi kêu tui dậy',
  ],
  [/^(?:em|anh|chị) phải (?=\p{L}{2})/giu, 'mình phải ', 'Em phải sạc xe điện'],
  [
    /(?=, ?ghi)(?<=(?<!\p{L})(?:ăn|uống) .*), ?ghi (?:lại )?bữa (?:sáng|trưa|tối|xế)(?: (?:cho|giúp|giùm) (?:mình|tôi|tui|em|anh|chị)| giùm| giúp| nha| nhé)*[\s.!]*$/giu,
    ', ghi lại',
    'Trưa ăn phở, ghi bữa trưa cho mình',
  ],
  // What comes again was told just before.
  [
    /^(?:từ (?:nay|giờ) |cái này |cho nó )?(?:lặp lại )?(ngày|tuần|tháng|sáng|tối) nào cũng (?:vậy|thế|nhắc|lặp lại)(?: (?:luôn|mình|em|tôi|giùm|giúp|vậy|nha|nhé|nghen|ạ))*[\s.!]*$/giu,
    'lặp lại mỗi $1',
    'Từ nay ngày nào cũng nhắc nha',
  ],
  [
    /^(?:\p{L}+ ){1,3}(?:mới|vừa) (?:nhắn|báo|gọi|nói|kêu)(?: là)? (?=(?:dời|đổi|chuyển|đẩy|lùi|hoãn) (?:qua|sang|thành|lên|lại))/giu,
    '',
    'Sếp mới báo dời qua 5h',
  ],
  // What the doctor forbids is kept, not done.
  [
    /^ghi (?:lại )?(?:(?:giùm|giúp|nha|nhé)(?: (?:mình|em|tôi|chị|anh|con))?)?[,:] ?(?=[^,]* (?:không (?:được )?(?:ăn|uống)|dị ứng|kiêng)(?!\p{L}))/giu,
    'ghi chú: ',
    'Ghi giùm, ba không được uống rượu',
  ],
  [
    /(?:bạn |em )?có thể (?=(?:nhắc|thêm|xo[áa]|xóa|đặt|dời|chuyển|ghi)(?!\p{L}))([^?\n]+?) (?:được )?không(?: ạ| nhỉ| vậy)?\s*\?*$/giu,
    '$1',
    'Có thể nhắc mình lấy thư trước thứ bảy không?',
  ],
  [/ (?:giúp|giùm|hộ) (?:em|anh|chị|cháu|con)(?!\p{L})/giu, '', 'Đánh dấu xong giùm em'],
  [/(?<=.{8})(?: với| nhé)? ạ(?=[\s.!]*$)/giu, '', 'Sáng mai Sa Pa mấy độ ạ'],
  [/(?<=(?:vào|khỏi|trong) )danh sách (?:mua sắm|đi chợ)/giu, 'danh sách', 'Bỏ gạo khỏi danh sách đi chợ'],
  // Older people speak of themselves as "grandma" or "uncle".
  [
    /^(?:cháu|con) (?:nhớ )?nhắc (?:ông|bà|cô|chú|bác)(?= (?:\d|\p{Ll}))/giu,
    'nhắc mình',
    'Con nhớ nhắc bác đổi bình ắc quy',
  ],
  [
    /(?<=, ?(?:\p{L}+ ){0,3}nhắc )(?:ông|bà|cô|chú|bác)(?= (?:đi|mua|uống|gọi)(?!\p{L}))/giu,
    'mình',
    'Thứ sáu nội soi, tối thứ năm nhắc bác uống thuốc xổ',
  ],
  [
    /(?<=,) (?:cháu|con) (?=(?:ghi|nhắc) )(.*?) cho (?:ông|bà|cô|chú|bác)(?=[\s.!]*$)/giu,
    ' $1',
    'Tiền hội mỗi quý 60 nghìn, cháu ghi vào cho ông',
  ],
  [/(?<!\p{L})chủ nhựt/giu, 'chủ nhật', 'Chủ nhựt đi lễ'],
  [
    /(?<![\p{L}\d])(\d{1,2})g(\d\d)?(?= (?:sáng|sang|trưa|trua|chiều|chieu|tối|toi|đêm|dem)(?!\p{L}))/giu,
    '$1h$2',
    'Họp lúc 8g30 sáng',
  ],
  // It is two days before it.
  [
    /(?<!\p{L})trước ((?:(?:ngày|mùng|mồng) )?\d{1,2}(?:\/| tháng )\d{1,2}|(?:ngày|mùng|mồng) \d{1,2}|tết|thứ (?:hai|ba|tư|năm|sáu|bảy|[2-7])|chủ nhật) (\d{1,2}|một|hai|ba|bốn|năm|mười) (ngày|tuần|tháng)(?!\p{L})/giu,
    '$2 $3 trước $1',
    'Nhắc mình trước 15/1 hai ngày',
  ],
  [
    /(?<=(?<!\p{L})(?:thứ (?:hai|ba|tư|năm|sáu|bảy|[2-7])|chủ nhật) )(?:tuần (?:trước|rồi)|trước(?= (?:tụi|tui|mình|đi|ăn|quẩy|nhậu|là|về|bị|cả)(?!\p{L})))(?!\p{L})/giu,
    'vừa rồi',
    'Thứ bảy tuần trước mình quên uống thuốc',
  ],
  [
    /(?<=(?<!\p{L})đầu tiên )(?:của|trong|hàng|hằng) tháng(?! (?:\d|này|sau|tới))/giu,
    'mỗi tháng',
    'Thứ hai đầu tiên của tháng đóng tiền nhà',
  ],
  [
    /(?<=\d ?(?:k|tr|triệu|nghìn|ngàn)) (?:hạn(?: chót)?|đóng)(?= (?:trước |ngày )?\d{1,2}\/\d)/giu,
    '',
    'Tiền điện 300k hạn 20/1',
  ],
  // Its task may be called "tập gym".
  [
    /(?<=^(?:hủy|huỷ|bỏ|xóa|xoá|dời|hoãn) )buổi (?!sáng|trưa|chiều|tối)(?=\p{L})/giu,
    '',
    'Hủy buổi gym tối nay',
  ],
  [
    /(?= (?:cùng|vẫn))(?<=^(?:dời|chuyển|hoãn) .{5,}) (?:cùng|vẫn) giờ(?: đó| cũ)?(?=(?: nha| nhé| đi)?[\s.!]*$)/iu,
    '',
    'Dời họp nhóm sang thứ sáu cùng giờ',
  ],
  [
    /^danh sách(?: đi chợ| mua sắm)?\s*:\s*(?=[^,:]+,)/iu,
    'tạo danh sách: ',
    'Danh sách đi chợ: hành, gừng, tỏi',
  ],
  [
    /(?<=(?:\dh|giờ|sáng|trưa|chiều|tối).{0,40}nhắc .{8,80}), (?:sáng |trưa |chiều |tối )?(?:mai|thứ (?:hai|ba|tư|năm|sáu|bảy|[2-7])|chủ nhật) (?:(?:mình |em |tui |tôi |phải )*(?:đi|dậy|bay|ra ngoài) sớm|(?:họ|người ta|xe rác|đài báo)(?!\p{L})[^,;\d]*)[.!]*$/iu,
    '',
    '9h tối nhắc em sạc điện thoại, mai đi sớm',
  ],
  // That is 2.1 million.
  [/(?<=\d) ?(?:triệu|tr|củ) mốt(?!\p{L})/giu, 'tr1', 'Tiền nhà 2 triệu mốt'],
  [/(?<=(?<!\p{L})thứ [2-7](?:, ?[2-7])*, ?)(?=[2-7](?![\d:hg]))/giu, 'thứ ', 'Tập đàn thứ 3, 5, 7'],
  [
    /(?<=(?<!\p{L})thứ [2-7](?:, ?(?:thứ )?[2-7])*,? (?:và|với) )(?=[2-7](?![\d:hg]| (?:giờ|rưỡi|phút|người|đứa|bạn|cái|con|chai|hộp|ký|kg|ngày|tuần|tháng|vé|bài)(?!\p{L})))/giu,
    'thứ ',
    'Học đàn tối thứ 3 và 5',
  ],
  [
    /(?<!\p{L})thứ (hai|ba), ?(tư|năm)(, ?|,? và )(sáu|bảy)(?!\p{L}| giờ)/giu,
    'thứ $1, thứ $2$3thứ $4',
    'Tập thể dục sáng thứ hai, tư, sáu',
  ],
  [
    /(?<!\p{L})(thứ (?:hai|ba|tư|năm|sáu|bảy|[2-7])|chủ nhật) ((?:\d|một|hai|ba|bốn) tuần nữa)(?!\p{L})/giu,
    '$2 $1',
    'Khám răng thứ tư 2 tuần nữa',
  ],
  [
    /^((?:cứ )?(?:\d{1,2}|một|hai|ba|bốn|năm|sáu|mười) (?:ngày|tuần|tháng)) (?!(?:một|1) lần)(\p{L}[^,.]{2,60}?) ((?:một|1) lần)(?=\s*(?:$|[,.]))/giu,
    '$1 $3 $2',
    '2 tuần thay ga giường một lần',
  ],
  [
    /^hết (.{2,50}?) (?:rồi|mất rồi),? (?:thêm|ghi|cho) (?=vào (?:danh sách|list)(?!\p{L}))/giu,
    'thêm $1 ',
    'Hết bột giặt rồi, thêm vào danh sách',
  ],
  [
    /(?<=(?<!\p{L})quên) như (?:năm|lần|tuần|tháng) (?:ngoái|trước)(?= |[.!]|$)/giu,
    '',
    'Đừng để mình quên như lần trước',
  ],
  [
    /^(?:(?:mình|tôi|em) )?(?:mới|vừa) đi (?:chợ|siêu thị) về,? (?:có )?(?:mua )?/iu,
    'mình vừa mua ',
    'Mới đi chợ về, mua trứng với sữa',
  ],
  // Who is "no" has eaten enough.
  [/(?<=\S[\s,.]+)no(?!\p{L})/giu, 'đầy bụng', 'Trưa ăn bún đậu no'],
  [/(?<=\p{L} )(?<!vitamin )k(?=\s*(?:$|[?!]))/giu, 'không', 'Chiều nay có mưa k'],
  [
    /(?<=\p{L} )(?<!vitamin )(?:k|h[ôo]ng)(?= (?:phải|biết|có|cần|muốn|được|phải|thể|ai|còn|nhớ|ngủ|ăn|uống)(?!\p{L}))/giu,
    'không',
    'Chỗ đó k có chỗ đậu xe',
  ],
  // "Gọi chị T" names somebody.
  [/(?<=\p{L} )r(?!\p{L})(?=\s*(?:$|[,.!?]|nha|nhé|á|đó))/gu, 'rồi', 'Con dọn phòng r'],
  [/(?<=(?:mấy|bây) )h(?!\p{L})/gu, 'giờ', 'Họp lúc mấy h'],
  [/(?<=(?:có|làm|ăn|mua|cần) )j(?!\p{L})/gu, 'gì', 'Tối nay ăn j'],
  [/(?<=(?<!\p{L})nhắc )(?:t|e|em|tao|tau|tớ)(?= \p{L})/gu, 'mình', '5h chiều nhắc t gọi chị Hoa'],
  [/^t(?= \p{L})/gu, 'tôi', 't muốn ngủ sớm'],
  [/(?<!\p{L})vô(?= (?:list|danh sách|tủ|giỏ))/giu, 'vào', 'Ghi sữa vô danh sách'],
  [/(?<=vào )list(?!\p{L})/giu, 'danh sách', 'Ghi sữa vô list'],
  [/(?<=(?:gì|sao|đâu|thế|nào) )z(?=\s*(?:$|[?!.]))/giu, 'vậy', 'Hôm nay làm gì z'],
  [/(?<=\d)p(?!\p{L})/giu, ' phút', 'Yoga 20p'],
  [/(?<![\p{L}\d.'-])(?<!vitamin )e(?= [\p{L}\d])/gu, 'mình', 'Mai e đi khám răng'],
];
