import type { Examples } from './meanings';

export const vi: Examples = {
  'task.add': `
    mình không thể quên [gọi bà] ngày mai
    [sinh nhật mẹ] 12/1
    [tiền điện] hạn ngày 28
    [tiền nước] 130k, đóng trước ngày 15
    [tiền điện] 450k hạn ngày 28
    [tiền điện] 650k hạn ngày 30
    [tiền điện] tháng này 450k, hạn ngày 30
    [tiền điện] tháng này 500k phải đóng trước ngày 5
    [tiền điện] tháng này 650k, hạn ngày 28
    mai nhớ nhắc mình [nộp tiền điện] nha
    chiều nay 3h [họp với sếp]
    nhắc tui thứ 7 hàng tuần [gọi cho mẹ]
    nhắc mình [trả sách thư viện] trước thứ sáu
    tối mai 8h nhớ [gọi video cho ba mẹ]
    mai nhớ [nộp tiền học cho con] nha
    9h tối nhắc mình [uống thuốc]
    mai nhớ [đem xe đi thay nhớt]
    5h chiều nhắc mình [đón con] nha
    thứ 7 này 9h sáng đi [cắt tóc]
    7h tối nhắc mình [gọi cho mẹ] nhé
    mai 9h [họp với chị lan]
    sáng nào cũng nhắc mình [uống vitamin] lúc 7 rưỡi
    nhắc tui 6h chiều [đón con] nha
    mai phải [gửi hợp đồng cho sếp] trước 10h
    6h chiều nhắc mình [đón con] nhé
    thứ 3 tuần sau 9h sáng đi [khám răng]
    nhắc mình 7h tối nay [gọi cho mẹ] nha
    thứ 2 tuần sau 9h mình có hẹn [khám răng]
    mai 9h [họp với sếp]
    nhắc t 5h đi [đón con]
    nhắc mình 8h tối [gọi cho mẹ]
    mai phải [nộp báo cáo cho sếp]
    thứ 7 này 3h chiều đi [khám răng]
    mai 9h [họp vs sếp]
    5h chiều nhắc t đi [đón con]
    [sinh nhật mẹ] 12/1, nhắc mình trước 1 ngày nha
    tối nay 7h nhớ [gọi cho mẹ]
    con bé [tiêm phòng] ngày 8/1 lúc 8h sáng
    20 phút nữa nhắc [tắt bếp]
    ngày 30 phải [đóng tiền điện], mình hay quên lắm, nhắc mình trước 1 ngày với
    mai ghé [ủy ban lấy giấy khai sinh]
    chút nữa nhớ [cắm nồi cơm]
    nhớ [chuyển khoản cho chị hằng] nha, tối nay á
    10h sáng thứ tư [phỏng vấn online]
    nhắc e [nộp bài] trc 12h đêm nay
    thứ 5 này [con bé diễn văn nghệ], 4h chiều
    lát về phải [ghé lấy bánh sinh nhật]
    [mua vé tàu về quê] trước ngày 10 không là hết
    chiều mai [đưa bà đi tái khám] 2h
    tui phải [làm lại cccd] trong tháng này
    t6 [liên hoan phòng] 6h30 tối
    [thay bóng đèn nhà tắm] đi chứ để hoài
    hẹn [thợ khóa] 8h sáng chủ nhật rồi đó
    mai [ăn giỗ nhà ngoại] lúc 11h
    nhac minh [rut tien] chieu nay
    ghi giùm: [trả áo dài thuê] thứ 2
    15 phút nữa kêu mình [lật cá] cái
    sau tết phải [đi khám tổng quát] cho ba
    [gọi tổng đài hỏi vụ hoàn tiền] mai nhé
    đêm nay 11h [săn vé máy bay giá rẻ]
    mỗi thứ 6 [nộp timesheet]
    cuối tháng [gia hạn bằng lái]
    mình hứa với thằng bé chủ nhật [đi sở thú]
    3 ngày nữa [đám cưới nhỏ thảo]
    còn vụ [xin chữ ký giáo viên chủ nhiệm] nữa
    trước khi đi ngủ nhớ [khóa gas]
    đầu tuần [phát biểu ở cuộc họp lớn]
    sáng t7 [sửa bồn rửa], ông thợ hẹn 9h
    nhớ kêu tui [đem áo mưa]
    mai phải dậy sớm [ra bến xe đón bác]
    thêm việc [scan hợp đồng]
    14h30 có [cuộc gọi với khách nhật]
    [tẩy giun cho mèo] tuần sau
    hôm nào rảnh [vá cái quần jean]
    hnay phải [trả lời mail cô giáo] mới đc
    phải [đặt bàn ăn tối] cho kỷ niệm ngày cưới
    [nộp hồ sơ visa] chậm nhất 20/3
    mai mốt nhớ [cảm ơn cô tư]
    lưu lịch [tiêm mũi 2] 17/2 nhé
    5 phút nữa [vào lớp zoom]
    mùng 3 [chúc tết thầy]
    nhắc mình mỗi tối 10h [sạc điện thoại]
    mai nhớ [trả sách thư viện]
    mốt nhớ [đem máy đi sửa]
    [sinh nhật bố] ngày 12/5
    [uống canxi] mỗi tối lúc 9 giờ
    mỗi sáng 6 giờ [uống nước ấm]
    [trả tiền điện] ngày 5 hàng tháng
    [đóng tiền nhà] ngày 3 hàng tháng
    [ăn tối với nam] thứ bảy 7 giờ
    [xem phim] thứ sáu 8 giờ tối
    [gọi cho nhóm] lúc 10 giờ
    [hẹn bác sĩ lan] 3 giờ chiều
    [tập yoga] lúc 6 giờ
    [ăn trưa với lan] lúc 12 giờ
    [khóa học] thứ ba từ 9 đến 12 giờ
    [bóng chuyền] thứ hai và thứ sáu hàng tuần lúc 6 giờ
    [uống 2 viên thuốc] lúc 9 giờ tối
    ngày mai 10 giờ [họp nhóm]
    [thú y] ngày 19 lúc 9:30
    [nha sĩ] thứ sáu 15h
    thứ sáu 3 giờ chiều [khám răng]
    mai [thợ sửa ống nước] đến lúc 8 giờ
    thứ hai 10 giờ mình có [phỏng vấn]
    thứ ba tuần sau có [họp phụ huynh] lúc 7 giờ tối
    mai phải [gọi ngân hàng]
    hôm nay mình phải [gửi email]
    cuối tuần này cần [rửa xe]
    chắc mình nên [đặt lịch cắt tóc]
    ghi [mua tem] vào danh sách nhé
    đừng để mình quên [sinh nhật mẹ] thứ bảy
    tối nay [đổ rác]
    6 giờ [gọi cho bà]
    thứ hai [đóng tiền nhà]
    [mua quà cho tom] trước chủ nhật
    [đọc chương 4] trước thứ sáu
    5:30 mình phải có mặt ở [sân bay]
    trưa mai ăn với [anna] lúc 12 giờ
    nhớ [gia hạn hộ chiếu]
    còn phải [thay lốp xe]
    [thiệp sinh nhật cho mia]
    [ảnh hộ chiếu]
    [tờ khai thuế]
    [tưới cây]
    [tàu] của mình chạy lúc 7:15
    8 giờ có [xe buýt]
    chủ nhật 6 giờ mình [bay]
    5h [đón tom đá bóng]
    3h chiều [gửi xe]
    [đưa mia đi học] lúc 8h
    hẹn [lan] tối thứ sáu 7 giờ
    có hẹn với [nam] thứ bảy 8 giờ
    [cà phê với hàng xóm] thứ bảy 7 giờ
    [nhà thuốc] trước 6 giờ
    [ghé nhà thuốc] trước 6 giờ
    [ghé bưu điện] trước khi đóng cửa lúc 5 giờ
    thứ tư 9 giờ [thợ sửa máy lạnh] tới
    còn phải [gọi bảo hiểm]
    à còn [đặt kính áp tròng]
    tuần này phải [nhắn chủ nhà]
    phải [hủy khách sạn] trước thứ sáu
    [nộp đơn] trễ nhất thứ hai
    chủ nhật mình muốn [dọn tủ đồ]
    hứa [giúp lan chuyển nhà] thứ bảy
    [đưa con đi bơi] thứ năm 16:15
    [cắt tóc] ngày 22 lúc 12 giờ
    [bảo trì máy lạnh] ngày 3
    tối nay [sạc tai nghe]
    trời ơi còn phải [trả lời chị hoa]
    [khám tổng quát] 12 tháng 1 lúc 9 giờ
    [rã đông gà] trước bữa trưa
    mai nhớ [mang hộ chiếu]
    thứ bảy [ba mẹ] lên chơi
    thứ bảy [đám cưới bạn minh]
    ngày 3 [sinh nhật bà]
    bữa nào phải [dọn nhà kho]
    tối nay nhắc mình [tưới vườn] nha
    nhắc tui 8h sáng mai [trả lại gói hàng]
    nhắc em 20 phút nữa [tắt bếp] nhé
    mai nhớ nhắc tôi [đóng học phí] nha
    đặt lời nhắc [họp phụ huynh] thứ tư lúc 6 giờ chiều
    đừng để mình quên [in vé]
    mai [đặt vé phà], đừng để mình quên
    thêm [hành và tỏi] vào danh sách đi chợ
    ghi [pin] vào danh sách mua đồ giúp mình
    ghi lại [hỏi ba cái thang] nha
    thứ năm phải [gọi cho trường]
    chiều nay 5h [họp nhóm]
    tối nay 8h [đi đón chị]
    thứ hai hỏi mình về [buổi phỏng vấn] nha
    hàng tuần nhắc mình [thay ga giường]
    nhắc mình [đừng ăn khuya] tối nay
    nhắc mình [uống siro] lúc 8 giờ
    nhắc mình [lấy đồ ra] sau 1 tiếng
    phải [có mặt ở trường] lúc 7 giờ
    nhớ nhắc tui [mua sữa] nha
    mai nhắc mình [gửi đồ] nha
    phải [giặt rèm] mới được
    chắc phải [dọn dây điện] mới được
    hôm nào phải [lau lò nướng]
    nhớ là thứ hai [người lau kính] tới nha
    thứ năm 4h mình có [bơi]
    thứ sáu 9h đi [tiêm]
    trả [tiền điện] ngày 5 hàng tháng
    uống [2 viên thuốc] lúc 9 giờ tối
    ghé [nhà thuốc] trước 6 giờ
    ghé [bưu điện] trước khi đóng cửa lúc 5 giờ
    [thay ga giường] cuối tuần này
    [rửa bể cá] thứ bảy
    chắc phải [gọi lại cho dì]
    ai đó phải [đưa chó đi tắm] thứ sáu
    [trông con giúp nina] thứ năm 6 giờ tối
    [xét nghiệm máu] ngày 12 lúc 8 giờ 15
    [sửa xe] thứ hai 8 giờ
    [lấy bưu phẩm] trước 7 giờ tối
    [văn nghệ ở trường] tối thứ tư
    [tập kịch] chủ nhật 4 giờ chiều
    [vật lý trị liệu] mỗi thứ ba lúc 5 giờ
    [nộp báo cáo chi phí] trước trưa thứ sáu
    phải [in vé] trước chủ nhật
    mình phải [trả máy khoan cho nam]
    nhớ [mua thiệp cho lan]
    đừng quên [tưới cây húng]
    6 giờ 40 phải [có mặt ở ga]
    mai 9 giờ phải [có mặt ở văn phòng]
    có hẹn [cắt tóc] thứ ba lúc 2 giờ
    [buổi học lái xe] của mình là thứ hai lúc 4 giờ
    [thợ điện] đến ngày mai từ 10 đến 12 giờ
    [chủ nhà] ghé thứ sáu lúc 5 giờ
    [lõi lọc mới cho máy pha cà phê]
    [pin cho điều khiển]
    [quà cho cô giáo]
    [gia hạn thẻ gửi xe]
    [giấy tờ bảo hiểm]
    [trả lời chủ nhà]
    [gọi lại cho thú y]
    [sửa đèn phòng tắm]
    [giặt rèm]
    [đặt bánh kem cho thứ bảy]
    [đổ rác tái chế] tối nay
    [mang giấy tờ] đi làm ngày mai
    gặp [minh ở thư viện] lúc 4 giờ
    [gọi video với mẹ] 8 giờ tối nay
    tối nay [ủi áo]
    sáng mai [lấy chìa khóa]
    thứ ba tới [bàn giao nhà]
    ngày 5 [lấy kính mới]
    ghi lại [hỏi lan về chìa khóa]
    à mai [mang ô]
    trước khi quên [nhắn cho huấn luyện viên]
    còn phải [lau lò nướng]
    cần [đặt lịch cắt tóc]
    tháng này phải [nói chuyện với ngân hàng]
    muốn [làm xong slide] tối nay
    chủ nhật [cắt cỏ]
    nên [đi khám đầu gối]
    [sách thư viện] thứ ba phải trả
    [tờ khai thuế] hạn ngày 31
    [đơn xin việc] thứ sáu hết hạn
    mai đến hạn [tiền nhà]
    nhắc mình [gọi thợ sửa ống nước] ngày mai
    nhắc mình 20 phút nữa [tắt bếp]
    mai nhớ nhắc mình [nộp tiền nước] nha
    nhắc tui thứ hai [gửi đơn]
    tối nay nhắc mình [khóa cửa] nhé
    thêm [gọi tiệm sửa xe] vào danh sách
    đặt lịch [nha sĩ] thứ sáu lúc 3 giờ
    đặt nhắc nhở [cuộc họp] lúc 9 giờ
    việc mới [mua đèn]
    nhắc mình thứ năm hàng tuần [đổ rác]
    chiều nay 3 giờ [họp nhóm]
    uống [thuốc] mỗi sáng lúc 7 giờ
    mình muốn [hủy gói điện thoại]
    mình muốn [hủy báo giấy]
    mình muốn [hủy phòng gym]
    định [cắt gói spotify]
    mình muốn [huỷ fpt play]
    chắc phải [huỷ gói báo]`,
  'task.finish': `
    nộp [báo cáo] xong rồi
    [tưới cây] xong rồi
    đóng [tiền điện] rồi 650k
    [cây] tưới rồi nhé
    [giặt đồ] xong rồi
    nộp [báo cáo] xong rùi
    [tưới cây] xong r nha
    [tưới cây] xong rùi
    đổ [xăng] rồi nha
    mới [dọn tủ lạnh] xong, sạch boong
    [cccd] làm xong rùi
    [tiền học] đóng cho con rồi
    nhắn [cô giáo] rồi đó
    [vé tàu] mua được rồi hú hồn
    r đã gửi [hợp đồng]
    mình mới [thay bóng đèn] xong
    [lau nhà] xong, thở được rồi
    đã nộp [hồ sơ visa]
    [bồn rửa] có người sửa rồi
    lấy [bánh sinh nhật] rồi nhé
    [phòng con] dọn r
    xong vụ [khai sinh]
    chuyển khoản cho [chị hằng] rồi
    [bài tập] làm hết rồi, khỏe
    gạch [mua quà] đi, mua hôm qua rồi
    [timesheet] nộp r nhé
    [ủi áo] xong cho ngày mai luôn
    gọi [tổng đài] rồi, họ hứa hoàn tiền
    vụ [bảo hành máy giặt] êm xuôi rồi
    [bưu kiện] gửi rồi nhé
    [bưu kiện] đi rồi
    cuối cùng cũng [giặt đồ] xong
    [rửa bát] xong rồi
    [báo cáo] xong
    nộp [báo cáo] rồi
    vừa đi [nha sĩ] về
    [cây] tưới rồi
    mình đổ [rác] rồi
    [giặt đồ] đánh dấu xong giúp mình
    làm xong [báo cáo] rồi nha
    gọi [ngân hàng] rồi
    xong [bếp] sạch rồi
    [thuyết trình] xong rồi nhẹ cả người
    [mail] gửi rồi
    đóng [tiền nhà] rồi
    rửa [xe] rồi
    nãy gọi [bà] rồi
    đặt lịch [cắt tóc] xong rồi
    ra [bưu điện] rồi
    điền [đơn] xong gửi luôn rồi
    hút [bụi] rồi
    [máy rửa bát] đã dọn xong
    [quần áo] phơi xong rồi
    [rác] đổ rồi
    trả [tiền nhà] rồi
    đóng [tiền điện] rồi nhé
    [tiền mạng] trả xong rồi
    [cái thang] trả rồi
    [vé] in xong rồi nha
    [cỏ] cắt xong rồi
    mình [ủi đồ] rồi nha
    [bưu phẩm] gửi rồi
    [áo] ủi xong rồi
    [đi chợ] xong rồi
    cuối cùng cũng nộp [thuế]
    lo xong vụ [bảo hiểm] rồi
    gọi cho [thú y] rồi
    vừa nói chuyện với [ngân hàng], ổn cả
    [chi phí] đã nộp
    hôm nay gửi [đơn xin việc] rồi
    lấy [đơn thuốc] rồi
    đón [bọn trẻ] rồi
    [xe] đang ở chỗ sửa
    [phòng tắm] sạch bong
    [hàng rào] sơn xong rồi
    [kệ] sửa xong
    [vé] in xong rồi
    [vé phà] đặt rồi
    [bánh kem] đặt xong
    trả [máy khoan] cho nam rồi
    trả tiền cho [lan] rồi
    [slide] cuối cùng cũng xong
    bớt được một việc, [hóa đơn] trả rồi
    [cửa sổ] lau xong
    [thư] gửi rồi
    nói chuyện với [chủ nhà] xong rồi
    dắt [chó] đi dạo rồi
    [cỏ] cắt xong
    [quần áo] phơi rồi
    đánh dấu [gọi ngân hàng] xong
    [tiền gas] trả rồi
    [ủi đồ] xong rồi
    [cửa sổ] lau rồi
    [thợ sửa ống nước] tới rồi
    đưa [bọn trẻ] đi học rồi
    vừa làm xong [slide]
    gửi lại [hợp đồng] rồi
    cuối cùng cũng gọi [dì]
    mình trả [tiền nước] rồi
    đóng [tiền điện thoại] rồi`,
  'task.remove': `
    xoá [trứng] khỏi danh sách đi chợ
    khỏi nhắc vụ [cắt tóc] nữa
    thứ bảy khỏi [cắt tóc] nữa
    bỏ [sữa] ra khỏi danh sách đi chợ đi, mua rồi
    xóa cái [tưới cây] đi
    thôi bỏ vụ [cà phê] thứ 7 đi, bạn mình bận
    [trứng] mua rồi, xoá khỏi danh sách nha
    thôi khỏi [săn vé], hết tiền rồi
    [liên hoan] hoãn vô thời hạn, xoá đi
    ko cần [scan hợp đồng] nữa đâu
    bỏ cái [vá quần] ra khỏi danh sách dùm
    khách nhật hủy [cuộc gọi] rồi
    [phỏng vấn] bị hủy r
    đừng nhắc [sạc điện thoại] nữa, phiền quá
    [sở thú] thôi không đi nữa
    gỡ [bánh tráng] khỏi list mua đồ đi
    vợ mình [đón con] rồi, khỏi nhắc
    lịch [spa] chủ nhật bỏ nha
    xoa giup minh cai [hop lop]
    [ăn giỗ] năm nay không làm, xóa nhé
    [tổng vệ sinh] khỏi làm nữa, thuê người rồi
    khỏi nhắc mình vụ [nha sĩ] nhé
    tối nay không cần nhắc [đổ rác] đâu
    [bánh mì] bỏ khỏi danh sách đi, nhà còn
    không cần gửi [bưu kiện] nữa
    thôi khỏi [cắt tóc]
    [nha sĩ] hủy hẹn rồi
    [cuộc hẹn] bị hủy rồi
    [báo cáo] không cần nữa
    bỏ [cắt tóc] khỏi danh sách
    [cuộc họp] không diễn ra nữa
    cuối cùng không [ăn tối] nữa
    xóa [giặt đồ] đi
    hóa ra không phải gửi [giấy tờ]
    giữ lại [đôi giày], khỏi trả
    [cắt tóc] thôi khỏi
    [rửa chén] có người khác làm rồi
    tối nay nghỉ [yoga]
    không đi [nha sĩ] nữa
    [tiệc] bị hủy rồi
    nam đi [chợ] rồi mình khỏi đi
    khỏi gửi [bưu kiện] nữa
    bỏ qua [giặt đồ] đi
    thôi không học [tiếng anh] nữa
    mai mình không đi [gym]
    hôm nay khỏi phải đi [cắt tóc]
    tối nay mình không đi [yoga]
    bỏ [hành] khỏi danh sách đi
    xoá [tỏi] khỏi danh sách mua đồ, nhà còn
    huỷ lời nhắc [cho cá ăn]
    khỏi nhắc mình vụ [cái thang] nữa
    khỏi mua [bánh kem], lan làm rồi
    [tiệc] không tổ chức nữa
    [họp phụ huynh] bị hủy
    [thợ điện] hủy rồi
    tụi mình hủy [chuyến đi] rồi
    mai không có [buổi học]
    mình không đi [hòa nhạc] nữa
    [đá bóng] hủy vì mưa
    tuần này không có [tập hát]
    không cần gọi [ngân hàng] nữa, họ gọi rồi
    [ăn trưa với mai] không thành
    mình đổi ý vụ [hàng rào], thôi khỏi
    bỏ [lau cửa sổ] khỏi danh sách đi
    quên vụ [cái kệ] đi
    cuối cùng không phải gửi [thư]
    nam lấy [bưu phẩm] rồi
    không [nướng thịt] nữa
    xóa [gọi thợ sửa ống nước]
    xoá [trứng] khỏi danh sách
    hủy nhắc [nhà thuốc]
    hủy hẹn [vật lý trị liệu]
    bỏ [gạo] khỏi danh sách đi chợ
    khỏi đi [tiệm giặt] nữa
    bỏ [vé phà] đi, đi ô tô rồi
    tuần này không có [bơi]
    [hòa nhạc] bị hủy
    không cần [cuộc hẹn] nữa
    hôm nay nghỉ [piano]`,
  'task.move': `
    lùi lại 1 tiếng
    dời trễ 30 phút
    sớm hơn nửa tiếng
    dời vụ [gọi thợ sửa ống nước] sang thứ 6 đi
    đổi lịch [khám răng] sang 9h sáng thứ hai
    chị lan dời [hẹn] sang thứ hai 10h
    [báo cáo] để thứ hai làm nha
    dời lịch [khám răng] qua thứ hai giùm
    nộp [báo cáo thuế] để sáng mai đi
    [dọn phòng] để mai làm nha
    dời lịch [khám răng] sang chủ nhật
    dời việc [giặt đồ] sang ngày mai
    phòng [khám răng] dời qua thứ 2 r
    [báo cáo] để tối mai viết đi, nay đuối quá
    dời lịch [khám răng] sang thứ 2 tuần sau giúp mình
    [tái khám] của bà dời qua tuần tới
    nay đuối quá, [lau nhà] để mai tính
    thợ khóa bận, hẹn lại [sửa khóa] sáng thứ 3
    cho [họp nhóm] lùi lại 30 phút
    [phỏng vấn] đổi qua 2h chiều rồi
    [đặt bàn] lui lại 7h30 giúp mình
    t6 kẹt rồi, chuyển [cà phê với hà] qua t7
    đẩy [nộp báo cáo] lên thứ 4
    [rửa xe] chắc để cuối tuần, trời đang mưa
    sếp dời [họp giao ban] lên 8h
    chưa làm kịp [slide], mai làm tiếp
    [tiêm phòng] cho bé hoãn tới ngày 15
    doi [cat toc] qua chu nhat nha
    [đá banh] tối nay đổi sang 9h
    vụ [visa] để sau tết hẵng làm
    [dạy kèm] hôm nay dời qua mai cùng giờ
    [báo cáo] chắc không kịp rồi
    hôm nay không kịp [giặt đồ]
    [bài luận] làm không xong nổi
    dời [cắt tóc] sang thứ ba được không
    [nha sĩ] để thứ sáu đi
    mình muốn làm [báo cáo] thứ hai hơn
    [nha sĩ] giờ là 4 giờ chiều
    [cuộc họp] chuyển sang thứ năm rồi
    [cắt tóc] đổi thành thứ tư
    [giặt đồ] để mai đi
    hôm nay không kịp [rửa bát], để mai
    [cuộc gọi] để thứ hai cũng được
    họ đổi [cuộc hẹn] sang ngày 20
    [nha sĩ] trễ hơn một tiếng
    việc với [maya] để mai
    [nha sĩ] dời qua tuần sau
    [báo cáo] mai mình làm
    [giặt đồ] để chủ nhật
    [rửa chén] để mai đi
    [họp] giờ là 3 giờ chứ không phải 2 giờ
    họ đổi [lịch hẹn] sang thứ hai
    [thuế] để tới thứ sáu
    nay không kịp [gọi điện], mai vậy
    [ăn trưa với sue] trễ một tiếng
    [cắt tóc] dời sang thứ năm rồi
    [thợ] thứ sáu mới tới được
    vụ [họp phụ huynh] để thứ tư đi
    dời [tưới vườn] qua cuối tuần
    [bài luận] để thứ ba đi
    [ủi đồ] thứ bảy làm vậy
    [lau cửa sổ] để tuần sau được không
    [hòa nhạc] giờ là ngày 14
    [họp phụ huynh] dời sớm lên thứ ba
    họ đổi [buổi học lái xe] sang 5 giờ
    [bữa trưa] trễ nửa tiếng
    dời [bữa tối] sang 8 giờ nhé
    mai [đá bóng] sớm hơn một tiếng
    mai mình gọi [thú y] vậy
    thứ ba không đi [vật lý trị liệu] được, thứ tư thì được
    [tàu] của mình đổi sang 8 giờ 40
    [tập kịch] là thứ sáu không phải thứ năm
    hôm nay không [ủi đồ] nổi, để thứ bảy
    [dọn ga ra] để cuối tuần sau
    [cuộc họp] bắt đầu 10 giờ thay vì 9 giờ
    [cắt tóc] dời sang tuần sau
    mệt quá, [rửa bát] để sáng mai
    dời [thợ sửa ống nước] sang thứ năm
    đổi [cắt tóc] sang thứ bảy 11 giờ
    để [bưu phẩm] qua ngày mai
    vụ [ngân hàng] dời sang thứ hai đi
    đổi lịch [cắt tóc] sang 10h sáng thứ tư
    đổi [ăn trưa với kim] từ 1h sang 1h30
    chuyển [pilates] từ thứ hai sang thứ tư`,
  'food.put': `
    má gửi lên chục [trứng vịt] với [mắm]
    mới xách về [2 ký cam]
    vừa cất nồi [thịt kho] vô tủ lạnh
    nhà mới có thêm thùng [mì]
    đi chợ sáng mua được con [cá lóc] tươi rói
    còn dư nửa nồi [canh], cất tủ rồi
    shipper giao [sữa chua] tới rồi
    cô hàng xóm cho bó [rau muống]
    trong ngăn đá có [tôm] rồi nha
    ghé bách hóa xanh mua [đậu hũ] rồi
    mua hộp [dâu], hạn tới thứ 5
    thêm [sữa] vào tủ lạnh
    để [phô mai] vào tủ lạnh
    tụi mình mua [táo] rồi
    mua [3 hộp cá ngừ]
    mình mới mua [sữa] với [trứng]
    có mua [phô mai] nè
    mua [2 lít sữa] ở siêu thị
    trong tủ lạnh có [súp] rồi
    mình cất [cà ri thừa] vào tủ lạnh
    có thêm [6 quả trứng]
    đi chợ về có [gà] và [gạo]
    ba đem [táo] qua
    tự thưởng [kem] cho cả nhà
    bạn mình cho [6 quả trứng]
    mua [cá] với [rau] rồi
    mới lấy [chuối] với [sữa chua]
    mua [sữa] trên đường về
    [gạo] có lại rồi
    nhà có [trứng] lại rồi
    về nhà với [phô mai] và [giăm bông]
    [dâu] giảm giá nên mua hai hộp
    cất [mì thừa] vào tủ lạnh
    mới đi mua [bánh mì]
    mua thêm [bơ]
    [cà chua] giao tới rồi
    mua một túi [khoai tây]
    vừa mua [hành] với [cà rốt]
    trong tủ lạnh lại có [sữa chua]
    mua [giấy vệ sinh] và [xà phòng]
    mẹ cho [canh] mang về
    hàng xóm cho [cà chua]
    đi siêu thị về, có [sữa], [bánh mì], [phô mai]
    [thịt gà] để trong ngăn đá
    giờ nhà có [táo]
    đồ đi chợ tới rồi, [trứng] [bơ] và [giò]
    [gạo] giảm giá nên mua bao lớn
    mua [nước cam]
    mua [cá hồi] cho ngày mai
    hàng xóm cho [mận]
    mua [thịt xay] rồi
    bạn cho [trứng gà]`,
  'food.eat': `
    [cam] mấy đứa nhỏ xử hết rồi
    nồi [thịt kho] thiu mất, đổ rồi
    xào hết bó [rau muống] rồi
    lấy [tôm] nấu canh rồi
    [đậu hũ] chua rồi, quăng luôn
    chồng mình uống hết [sữa] trong tủ rồi
    bỏ [cá lóc] đi rồi, có mùi
    ăn hết hộp [dâu] lúc coi phim
    [sữa chua] còn 1 hũ mình ăn luôn r
    đập [2 quả trứng] chiên rồi
    vứt [rau thơm] héo rồi
    uống hết [sữa] rồi
    mình ăn [phô mai] rồi
    ăn hộp [sữa chua] cuối cùng rồi
    vứt [phô mai] rồi vì mốc
    [sữa] hỏng nên đổ rồi
    uống nốt [nước ép]
    dùng [3 quả trứng] làm bánh
    chút [nước ép] cuối cho vào sinh tố rồi
    [bánh mì] ăn sạch rồi
    phải vứt [phô mai]
    bỏ [bánh mì] cũ rồi
    ăn hết [giăm bông] rồi
    mấy đứa nhỏ ăn hết [nho]
    [rau] úng vứt rồi
    đổ [sữa] đi rồi
    vứt [sữa chua] rồi
    xài hết [trứng] rồi
    ăn nốt [phô mai]
    [chuối] đen thui nên vứt rồi
    [kem tươi] hư rồi, bỏ thôi
    [rau] trong tủ lạnh hư rồi mình vứt nha
    [xúc xích] trong tủ lạnh hư rồi mình vứt
    [phô mai] mốc rồi nên bỏ
    ăn hết [dâu] rồi
    ai đó ăn hết [bơ đậu phộng]
    uống hộp [nước cam] cuối cùng rồi
    dùng [cà chua] nấu sốt rồi
    [quả bơ] bị hư, vứt rồi
    hôm nay nấu [thịt gà] rồi
    trưa ăn [đồ thừa] rồi
    [rau] hư rồi
    dùng nửa hộp [bơ]
    làm rơi [trứng], vỡ hết
    [bánh mì] bị mốc`,
  'food.out': `
    nhà hết [gạo] với [nước mắm] rồi
    mua thêm [bột giặt] với [giấy vệ sinh] nha
    hết [nước rửa chén] rồi
    het [trung] voi [nuoc mam] roi
    hết [nước mắm] với [trứng] rồi
    hết [trứng] với [nước mắm] rồi, mua thêm ít [hành lá] nữa
    hết [trứng] với [nước mắm] rồi, mua thêm
    mua thêm [trứng] với [nước mắm]
    hết [nước mắm] r
    thêm [trứng] với [rau] vào danh sách đi chợ
    hết [sữa] vs [trứng] r, ghi vô list mua nha
    nhà hết [nước mắm] với [trứng] r
    hết sạch [mì gói]
    [gas mini] hết r
    [bỉm] của bé còn đúng 2 miếng
    nhà ko còn [hạt nêm]
    nhớ mua [khăn giấy], hết nhẵn rồi
    [tương ớt] cạn rồi
    lọ [tiêu] rỗng không
    hết [cát vệ sinh cho mèo]
    sap het [gao] roi
    cần thêm [bia] cho cuối tuần
    [kem chống nắng] bóp không ra nữa rồi
    vét hũ [đường] rồi đó
    ghé chợ lấy giùm ít [sả] với [ớt]
    [nước xả vải] xài hết r, mua nha
    tủ lạnh trống trơn, cần [rau] với [thịt]
    đi siêu thị nhớ lấy [băng vệ sinh]
    thiếu [lá giang] để nấu canh
    còn mỗi nhúm [trà]
    [xà phòng] hết rồi, [bơ] cũng hết
    hết [sữa] rồi
    hết [bơ]
    nhà hết [trứng]
    [phô mai] hết sạch
    không còn [sữa]
    dùng hết [bơ]
    không còn quả [chuối] nào
    hết [cà phê] rồi
    nhà không còn [bánh mì]
    [gạo] sắp hết
    [bột mì] hết rồi
    [bơ] hết mất rồi
    [vitamin c] hết rồi
    [thuốc] sắp hết
    [cà phê] còn ít lắm
    sắp hết [giấy vệ sinh]
    lại hết [trứng]
    cần mua [bánh mì]
    hết [dầu gội] rồi
    phải mua [thức ăn mèo]
    còn có chút [sữa]
    cái [tã] cuối cùng rồi
    [kem đánh răng] hết
    cần [túi rác]
    [bơ] gần hết
    nhà hết [muối]
    nhà sắp hết [dầu ăn]
    hết [thức ăn chó] rồi
    [đường] hết rồi
    thiếu [bột mì] rồi
    hết [trà] rồi
    nhà hết [muối] với [tiêu]
    [nước giặt] sắp hết
    [mứt] hết sạch rồi
    ghé siêu thị mua [sữa] với [bánh mì]
    phải mua [gạo]
    hết [bánh mì]
    [kem đánh răng] hết rồi
    [bột giặt] gần hết
    [dầu gội] hết rồi
    nhà không có [hành]
    sắp hết [cà phê]
    dùng miếng [mút rửa chén] cuối cùng rồi
    hết [trứng] rồi
    [gạo] còn ít lắm
    không còn [đường]
    thêm [trà] vào danh sách đi chợ
    cần [trứng] với [sữa]
    phải mua [lăn khử mùi]
    lần sau đi chợ mua [phô mai] nhé
    mèo hết [thức ăn] rồi
    cần mua [kem đánh răng]
    ai đó phải mua [sữa]
    hết [hành] rồi
    về mua [bơ] nhé
    thêm [mì] vào danh sách đi chợ
    cần [hành tây]
    mình cần [gạo]
    cần [táo] với [giăm bông]
    mình cần [bơ]
    thiếu [phô mai] và [bột mì]
    siêu thị: [cà chua], [giấy bạc], [thức ăn mèo]`,
  'meal.eat': `
    sáng ăn tô [phở bò]
    vừa ăn [bún chả] xong
    trưa nay ăn [bún chả]
    trưa nay ăn [bún bò]
    trưa nay ăn tô [phở bò]
    trưa nay ăn [phở bò]
    trưa nay làm tô [phở bò]
    sáng nay làm ổ [bánh mì chả]
    mới húp xong bát [cháo lòng]
    tối ăn [lẩu thái] với mấy đứa bạn
    trưa cơm hộp [sườn nướng]
    xế xế ăn ly [chè]
    bữa sáng có mỗi [củ khoai]
    khuya rồi còn làm gói [mì tôm]
    nãy ăn [xoài] chấm muối
    trua an [com ga]
    tối nay húp tạm [súp cua]
    vừa làm dĩa [bánh cuốn]
    ghi bữa tối [cá kho] với [rau luộc] nha
    tối ăn [pizza]
    trưa mình ăn [bánh mì]
    sáng ăn [bánh mì] với [trứng]
    vừa ăn [mì ý]
    trưa có [cơm] với [gà]
    bữa trưa là [salad]
    sáng nay ăn [phở]
    tối một tô [mì]
    trưa ăn [bún chả]
    vừa ăn [mì] hôm qua
    ghé ăn [xôi]
    sáng ăn [cháo]
    tối nay ăn [cá] với [cơm]
    vừa xong tô [súp]
    ăn vặt ít [hạt]
    sáng [trứng]
    trưa hai miếng [pizza]
    ăn tô [hủ tiếu]
    tối nay ăn [cà ri] với [cơm]
    sáng làm ly [cà phê] với ổ [bánh mì]
    cả ngày ăn có một quả [táo]
    đang ăn [chuối]
    vừa ăn [bánh mì thịt]
    trưa nay ăn [sushi]
    sáng ăn [phở]
    ăn [gà] với [cơm]
    tối nay ăn [canh chua]
    ăn vặt một quả [táo]
    sáng có [bánh mì] và [cà phê]
    ăn hết một gói [khoai tây chiên]
    ăn [sữa chua] với [trái cây]
    tự làm [trứng chiên]
    hôm nay chỉ ăn [salad]
    ăn [bún bò] lúc trưa
    ghi lại bữa trưa [cơm tấm]`,
  'water.drink': `
    vừa uống 2 ly nước
    mới uống 500ml nước
    mới uống ly nước
    vừa uống 1 cốc nước
    mới uống 1 chai nước 500
    uống 2 ly nước rồi
    tu hết chai nước 1 lít rồi
    uống thêm cốc nữa nè, nước lọc
    ghi dùm mình 1 ly nước ấm
    moi uong 2 coc nuoc
    sáng giờ được 4 ly nước
    +1 ly nước
    nốc cạn bình 750ml nước
    uống 2 ly nước
    mình uống một cốc nước
    vừa uống nước
    đã uống 500 ml nước
    uống nửa lít nước
    thêm một chai nước nữa
    ghi một ly nước
    thêm ly nước nữa
    đây là ly nước thứ ba
    uống hết bình nước rồi
    uống chút nước
    một ly nước nữa
    vừa nốc nửa lít nước
    tới giờ 2 ly nước
    ghi 3 ly nước giúp mình
    ghi nửa lít nước nha
    ghi giúp 3 cốc nước
    uống một lít nước
    uống chút nước rồi
    một ly nước
    uống 3 ly nước rồi
    vừa uống hết chai nước
    ghi 300 ml nước
    thêm một ly nước
    thêm 250 ml
    uống hết chai nước lớn
    chạy xong uống nửa lít nước`,
  'dose.take': `
    uống [thuốc huyết áp] rồi nhé
    uống [thuốc dạ dày] rồi nha
    mình uống [thuốc dạ dày] rồi đó
    uống [thuốc] rồi nha
    uống [thuốc huyết áp] rồi nha
    mình vừa uống [thuốc dạ dày] rồi
    uống [thuốc dạ dày] rồi nhé
    uống [thuốc huyết áp] rồi nhé cháu
    uống [thuốc cảm] rồi, nằm nghỉ đây
    [viên sắt] sáng nay uống r
    nãy ăn xong uống [thuốc tiểu đường] rồi nhé
    moi uong [vitamin c]
    xịt [mũi] rồi
    [thuốc ngủ] uống rồi, ngủ đây
    t uống [strattera] lúc 7h rồi
    dán [miếng giảm đau] rồi
    rồi, [thuốc tránh thai] tối nay uống rồi
    uống [dầu cá] xong
    nhỏ [thuốc mắt] rồi nha
    mẹ nhắc hoài nên uống [thuốc bổ] rồi nè
    à mình chưa uống [thuốc]
    thật ra chưa uống [sắt]
    [kháng sinh] vẫn chưa uống
    uống [magie] rồi
    vừa uống [vitamin d]
    sáng nay uống [kháng sinh] rồi
    [thuốc] uống rồi
    mình uống [thuốc] rồi nhé
    uống [thuốc bổ] xong
    đã uống [viên sắt]
    ăn sáng với [vitamin d] rồi
    [thuốc] xong
    uống [thuốc] lúc ăn sáng rồi
    [sắt] uống rồi
    ừ uống [vitamin d] rồi
    8 giờ uống [thuốc] rồi
    vừa uống [kháng sinh] xong
    uống [thuốc giảm đau] lúc 2h rồi
    mình vừa uống [sắt] xong
    [thuốc dị ứng] uống rồi nha
    uống [sắt] lúc 9 giờ rồi
    mới uống [thuốc giảm đau] vì đau lưng
    đã uống [vitamin] rồi
    uống [kháng sinh] sau bữa trưa rồi
    uống [thuốc trầm cảm] rồi
    [thuốc] hôm nay uống rồi
    [thuốc] buổi sáng xong
    uống một viên [ibuprofen]
    xịt [thuốc hen] rồi
    [thuốc] buổi tối uống rồi
    hôm nay nhớ uống [thuốc]
    tiêm [insulin] rồi
    trưa uống [thuốc giảm đau] rồi
    nãy quên [sắt], giờ mới uống
    mình vừa uống [concerta]
    mới uống viên [panadol] cho đỡ đau đầu`,
  'dose.plan': `
    uống [kháng sinh] ngày 2 lần đến hết tuần
    lỡ uống 2 viên [thuốc] rồi sao giờ
    bs kê [thuốc dạ dày], sáng tối mỗi lần 1 viên
    từ thứ 2 uống [thuốc huyết áp] nửa viên thôi
    [thuốc ho] 3 lần 1 ngày trong 5 ngày
    bác sĩ đổi mình sang [concerta] 36 mg
    hết phải uống [canxi] rồi, bs cho ngưng
    [dầu cá] uống sau bữa trưa mỗi ngày
    lỡ quên cữ [thuốc] sáng, giờ uống bù được hông
    [panadol] với [thuốc cảm] uống chung được ko
    mới được kê [thuốc dị ứng], tối 1 viên trước khi ngủ
    giảm [thuốc ngủ] xuống còn nửa viên
    kháng sinh chỉ uống đến chủ nhật thôi
    ibuprofen chỉ đến mai thôi
    bác sĩ kê [kháng sinh] cho mình
    mình phải uống [sắt] ngày hai lần
    có đơn thuốc mới [amoxicillin]
    mai bắt đầu uống [sertraline] 50 mg
    phải uống [paracetamol] ngày ba lần
    được cho [penicillin] uống một tuần
    thuốc mới [ritalin] 10 mg buổi sáng
    giờ mình uống [thyroxine] trước bữa sáng
    giờ mình uống [magie] buổi trưa
    mình ngưng [sắt]
    mỗi tối uống một viên
    sáng nào cũng phải uống một viên
    ngày uống hai viên
    bác sĩ cho uống [sertraline]
    tối nào cũng một [viên] trước khi ngủ
    có [thuốc] mới từ bác sĩ
    bác sĩ bảo mỗi bữa một viên
    liều tăng lên 20 mg
    mình ngưng [ritalin] rồi
    vừa lấy [amoxicillin] ở nhà thuốc, sáng một viên
    mình ngừng uống [sắt] rồi
    giờ mình uống [magie] buổi tối thay vì buổi sáng
    uống hai viên [thuốc giảm đau] được không
    uống [ibuprofen] với rượu có sao không
    tối qua quên uống [sắt]
    hôm qua mình quên [thuốc]
    bác sĩ cho [kháng sinh] một tuần
    [thuốc] mới, mỗi sáng hai viên
    từ giờ phải uống [vitamin d] mỗi ngày một lần
    giờ mình uống [metformin]
    [liều] tăng lên 40 mg
    một viên lúc 8 giờ và một viên lúc 20 giờ
    ngày ba lần sau ăn
    ngưng [thuốc trầm cảm] rồi
    mỗi tối nhỏ mỗi mắt một [giọt]
    nhà thuốc bảo sáu tiếng một viên
    từ mai nửa [viên] trước bữa tối
    mới lấy [thuốc] ở nhà thuốc, mỗi tối một viên
    một [viên] sau mỗi bữa ăn
    [thuốc nhỏ mắt] mới, ngày hai lần
    4 [viên] có nhiều quá không
    uống hai [viên] một lúc có sao không
    nãy quên uống [thuốc], giờ uống được không
    trưa quên [sắt] rồi, giờ có nên uống bù không`,
  'cycle.begin': `
    tới tháng rồi đau bụng quá
    mình tới tháng hôm qua
    hôm nay tới tháng
    hôm nay mình bị tới tháng
    mình tới tháng hôm 20
    bà dì ghé thăm rồi
    nay rớt dâu rồi
    den thang roi ban oi
    mới rụng dâu sáng nay
    tới tháng nên bụng khó chịu quá
    tới tháng rồi, mệt ghê
    đến tháng rồi mỏi lưng ghê
    tới kỳ rồi bụng râm ran
    tới tháng rồi
    mình có kinh rồi
    đến ngày đèn đỏ
    kỳ kinh bắt đầu hôm nay
    hôm nay có kinh
    ngày đầu kỳ kinh
    mới bị hành kinh
    hôm qua mình tới tháng
    mình có kinh từ hôm qua
    sáng nay mình có kinh
    mình đến tháng hôm thứ hai
    mình bị đến kỳ rồi
    mình bắt đầu có kinh hôm kia
    bị tới tháng từ tối qua`,
  'habit.done': `
    hôm nay mình đã [thiền] rồi
    nay [chạy] dc 3km
    sáng nay dậy sớm [tập dưỡng sinh] rồi
    học [duolingo] xong r
    hnay [nhảy dây] 500 cái
    đi [bộ] quanh hồ 2 vòng rồi
    nay có [đọc sách] nha, được 20 trang
    [plank] 2 phút xong muốn xỉu
    tối nay [không lướt điện thoại] trên giường được luôn
    [gấp chăn] rồi nè
    vừa [đạp xe] 10 cây về
    [ngồi thiền] xong
    viết [3 điều biết ơn] rồi
    tick giùm mình [tập gym]
    hôm nay đi [bộ] rồi
    mình tập [yoga] xong rồi
    sáng nay mình [thiền] rồi
    tối nay viết [nhật ký] rồi
    vừa đi [bơi] về
    hôm nay [giãn cơ] rồi
    đã tập [đàn piano]
    hôm nay [chạy bộ] được 3 km
    hôm nay [đi bộ] 8000 bước
    tập [thể dục] xong
    mới [chạy bộ] về
    [thiền] mười phút rồi
    sáng nay đi [gym] rồi
    [đọc] được mấy trang
    đủ [bước chân] rồi
    viết [nhật ký] xong
    dậy xong [giãn cơ] rồi
    nay đi [chạy bộ] rồi, đánh dấu giúp mình
    hôm nay tập [pilates] rồi
    hôm nay [chạy] rồi
    tối qua [đọc sách] trước khi ngủ
    [tập luyện] xong
    đi đủ 10000 [bước]
    [vẽ] nửa tiếng
    học hai mươi phút [tiếng anh] rồi
    hôm nay đi [bơi]
    [đi bộ] buổi sáng xong
    [tập thở] xong
    [tắm nước lạnh] rồi
    hôm nay không ăn [đường]
    tập [đàn] một chút
    tập [yoga] xong
    sáng nay viết [nhật ký] rồi
    hôm nay đi [gym]
    [hít đất] vài cái rồi
    mình [giãn cơ] rồi
    cuối cùng cũng [tập thể dục] lại
    [đọc sách] trên tàu
    tập [pilates] rồi
    đi [dạo] lâu lắm`,
  'habit.add': `
    tạo thói quen [đi bộ] mỗi tối giúp mình
    mình muốn [tập thể dục] mỗi sáng
    ngày nào cũng [tập 15 phút] trừ chủ nhật
    muốn tập thói quen [ngủ trước 11h]
    muốn mỗi ngày [học tiếng anh 15 phút]
    mình muốn tối nào cũng [đi bộ 20 phút]
    mình muốn tối nào cũng [đi bộ 30 phút]
    mình muốn mỗi ngày [đi bộ 30 phút]
    mỗi sáng 6h dậy [tập yoga]
    mình muốn [tập yoga] mỗi sáng
    từ mai muốn [dậy sớm chạy bộ]
    muốn tập [dậy sớm 5h30] mỗi ngày
    mỗi sáng mình muốn [thiền 5 phút]
    tập cho mình [uống nước ấm] mỗi sáng
    từ tháng sau tuần 3 buổi [đi bơi]
    e muốn ngày nào cũng [học 1 bài duolingo]
    cố gắng [ngủ trước 12h] hằng đêm
    tối nào cũng phải [dọn bếp trước khi ngủ]
    muốn [chơi với con 30 phút] mỗi ngày
    [không uống trà sữa] ngày thường nữa
    moi ngay [doc 10 trang sach]
    thêm thói quen [skincare] buổi tối
    muốn tập [ghi chi tiêu] mỗi ngày
    từ giờ ăn cơm xong là [đi dạo 15 phút]
    sáng dậy [tập 5 phút giãn cơ], ngày nào cũng vậy
    từ hôm nay mỗi ngày [chạy bộ 30 phút]
    từ mai mỗi ngày [học 20 phút]
    mình muốn [thiền] mỗi sáng
    mình muốn [ngủ sớm] mỗi tối
    giá mà ngày nào cũng [giãn cơ]
    mình nên [viết nhật ký] mỗi tối
    muốn tập [yoga] ba lần một tuần
    mình đang cố [đi bộ] mỗi ngày
    phải bắt đầu [dùng chỉ nha khoa] mỗi tối
    từ giờ sáng nào mình cũng [gấp chăn]
    muốn tập thói quen [đọc sách trước khi ngủ]
    muốn [viết nhật ký] mỗi tối lúc 10 giờ
    mình sẽ [đi bộ] mỗi ngày lúc 7 giờ
    nên [dùng chỉ nha khoa] mỗi tối
    cố [uống nhiều nước hơn] mỗi ngày
    ước gì tối nào cũng [đọc sách] trước khi ngủ
    từ thứ hai mình [chạy] ba lần một tuần
    đang tính [tập yoga] mỗi sáng
    phải tập [gấp chăn] hàng ngày
    muốn [chơi guitar] mỗi ngày
    mỗi sáng [tập thể dục] thì tốt
    chắc phải [đi bộ nhiều hơn], kiểu mỗi ngày
    muốn [hít đất] mỗi sáng
    mình muốn [viết nhật ký] mỗi tối
    muốn [đi gym] tuần hai lần
    phải [uống nhiều nước hơn] mỗi ngày
    từ giờ [không dùng điện thoại trên giường]
    chủ nhật nào cũng muốn [gọi cho bố mẹ]
    mỗi ngày [mười phút tiếng anh] thì tốt
    giúp mình [dùng chỉ nha khoa] mỗi ngày
    muốn [đọc] vài trang mỗi tối
    thử [tắm nước lạnh] mỗi sáng xem
    muốn [vẽ] một chút mỗi ngày
    mình sẽ [nấu ăn ở nhà] tuần ba lần
    muốn [thiền] thành thói quen
    nên [giãn cơ] sau giờ làm
    năm mới, sáng nào cũng [chạy]
    muốn bắt đầu [viết nhật ký]
    bác sĩ bảo mình nên [đi bộ] hằng ngày
    ngày thường muốn [lên giường lúc 10 giờ]
    mỗi ngày [20 phút piano]
    muốn [ăn rau] mỗi ngày
    tạo thói quen [đọc sách] giúp mình
    thêm thói quen [tập thể dục]
    mình muốn [viết 200 chữ] mỗi ngày
    mình muốn [squat 30 cái] mỗi sáng
    mình muốn tiếp tục [bơi] mỗi tuần
    mỗi tối mình muốn [học 5 từ mới]
    mình muốn [viết 3 dòng] mỗi tối trước khi ngủ
    muốn [thăm bà] mỗi thứ bảy`,
  'bill.add': `
    [tiền nhà] 4 triệu, mùng 5 hàng tháng đóng
    [tiền nhà] 4tr5 mùng 5 đóng nha
    [icloud] 19k mỗi tháng
    mới mua gói [canva] 120k/tháng
    [học phí tiếng anh của con] 1tr8 một tháng
    [phí chung cư] 700k mỗi tháng
    đăng ký [chatbot] 20 đô một tháng rồi
    [truyền hình cáp] lên giá 150k rồi
    góp [xe máy] 1tr5 hàng tháng tới năm sau
    [tien mang] 220k mung 10
    [youtube] gói gia đình 149k/th
    thêm gói đăng ký [câu lạc bộ phim] 99k một tháng
    gói mới [báo] 50000 đồng mỗi tháng
    [disney plus] 8,99 đô một tháng
    [phòng gym] 300k một tháng
    mình đăng ký [spotify] 59000 đồng mỗi tháng
    [gói điện thoại] tốn 250 nghìn một tháng
    mỗi tháng trả 120k cho [audible]
    hóa đơn mới [internet] 200k một tháng
    [bảo hiểm xe] 480 nghìn một năm
    [netflix] tăng lên 260k
    [phòng gym] giờ 350k
    [spotify] lên 65000 đồng
    mới đăng ký [galaxy play] 50k một tháng
    [tiền nhà] 5 triệu một tháng
    [gói điện thoại] mới 100k một tháng
    [bảo hiểm xe] 400k một năm
    [youtube premium] tốn 79k mỗi tháng
    mỗi tháng bị trừ 45k tiền [cloud]
    [tiền điện] 600k một tháng
    [tiền mạng] tháng này 200k
    [netflix] lên 280k
    [fpt play] 60 nghìn một tháng
    mình trả 500 nghìn một tháng tiền [gym]
    [điện thoại] 150 nghìn một tháng
    [internet] 200 nghìn một tháng
    đăng ký mới, [báo tuổi trẻ] 50 nghìn một tháng
    [tiền nhà] tăng lên 5 triệu
    [spotify] giờ là 59 nghìn
    mình đăng ký [app học tiếng], 70 nghìn một tháng
    [bảo hiểm] 3 triệu một năm
    [tiền điện] tăng lên 900 nghìn một tháng
    [gym] rẻ hơn rồi, 300 nghìn một tháng
    [tiền giữ xe] 200 nghìn mùng 1 hằng tháng
    [tiền nhà] 4 triệu ngày 5 mỗi tháng
    [hồ bơi] lại tăng giá
    [tiền nhà] 3 triệu vào ngày 2 hàng tháng
    [internet] 200k trừ ngày 3`,
  'bill.end': `
    hủy [spotify] giúp mình
    huỷ [netflix] dùm, lâu r k coi
    [canva] bỏ rồi, không dùng tới
    cắt [truyền hình cáp] rồi nha
    [icloud] mình ngưng trả rồi
    trả góp [xe máy] xong hết rồi
    thôi không gia hạn [vieon] nữa
    con nghỉ [lớp tiếng anh] rồi, khỏi đóng nữa
    huy [youtube premium] roi
    mình hủy [phòng gym] rồi
    [netflix] hủy rồi
    đã hủy gói [netflix]
    không dùng [spotify] nữa
    không trả tiền [audible] nữa
    nghỉ tập [phòng gym] luôn
    cắt [disney plus] rồi
    [gói điện thoại] chấm dứt rồi
    thôi không xài [spotify] nữa
    không cần [audible] nữa
    bỏ [spotify] thôi
    mình hủy [báo] rồi
    bỏ [disney plus] rồi
    cắt [hợp đồng điện thoại] rồi
    không đóng tiền [gym] nữa
    hủy đăng ký [audible]
    [spotify] hết hạn không gia hạn
    cuối cùng cũng hủy [báo]
    ngưng [gói đồ ăn]
    xóa gói đăng ký [netflix]
    hủy [gói điện thoại] rồi
    [fpt play] hủy rồi
    mình hủy [tạp chí] rồi
    không trả tiền [cloud] nữa
    nghỉ [gym] rồi
    tụi mình hủy [amazon prime] rồi
    xong với [netflix], hủy rồi
    không gia hạn [app học tiếng] nữa
    hủy [spotify] đi`,
  'goal.add': `
    muon [giam 5 ky] truoc tet
    muốn [giảm 5 ký] trước hè
    muốn [giảm 5kg] trước tết
    năm nay quyết [thi ielts 7.0]
    trước 30 tuổi muốn [mua được căn chung cư]
    [trả hết nợ ngân hàng] trong năm tới
    ước mơ là [đi vòng quanh việt nam bằng xe máy]
    muốn [tăng 3 ký] trước đám cưới
    đặt mục tiêu [đọc 12 cuốn sách] năm 2027
    [học nấu món huế] cho đàng hoàng, đó là mục tiêu
    cuối năm phải [có 20 triệu tiết kiệm]
    tui muốn [bỏ nhậu] hẳn luôn
    hè tới muốn [bơi được 1km]
    mục tiêu năm sau của mình là [tiết kiệm 50 triệu]
    mục tiêu của mình là [chạy marathon]
    năm nay mình muốn [học tiếng tây ban nha]
    năm nay muốn [đọc nhiều sách hơn]
    mục tiêu mới [tiết kiệm 50 triệu]
    một ngày nào đó mình muốn [viết sách]
    mình quyết tâm [bỏ thuốc lá]
    về lâu dài mình muốn [mở tiệm riêng]
    mục tiêu lớn năm nay là [tốt nghiệp]
    muốn [để dành 30 triệu đi du lịch]
    một ngày nào đó muốn [có nhà riêng]
    trước hè muốn [giảm 5 ký]
    năm nay muốn [trả hết nợ]
    ước gì được [học piano]
    muốn [chạy bán marathon] mùa xuân này
    muốn [thi bằng lái] trước tết
    hè này muốn [trả hết nợ thẻ]
    muon [hoc tieng y] trong nam nay
    năm sau mình muốn [nói được tiếng ý]
    muốn [để dành mua xe]
    cuối năm muốn [nói được tiếng pháp]
    ước mơ của mình là [mở quán cà phê]
    năm nay muốn [lấy bằng lái]
    năm nay sẽ [viết xong cuốn sách]
    muốn [leo núi] một lần
    quyết tâm năm mới là [bớt uống rượu]
    mục tiêu là [trả hết nợ] trước tháng 12
    hy vọng năm sau [chạy marathon]
    muốn [học bơi]
    định [viết tiểu thuyết]
    ước gì được [đi nhật] một lần
    muốn [giảm cân]
    muốn [khỏe mạnh] trước mùa hè
    muốn [giảm 5 ký] trước tết
    muon [giam can] truoc he
    mục tiêu mới [đọc 30 cuốn sách]
    muốn [mua nhà]
    muốn [học lái xe]
    muốn [bỏ thuốc lá]
    thêm [học lướt sóng] vào mục tiêu của mình
    đưa [viết truyện ngắn] vào mục tiêu
    mình muốn [để dành 15 triệu mua xe đạp] trước tháng 3
    tháng 8 mình muốn [đạp xe 100 km]`,
  'task.ask': `
    hôm nay có việc gì không
    hom nay con viec gi k
    hôm nay còn việc gì chưa làm ta
    cuối tuần này mình có rảnh không
    hôm nay còn việc gì ko
    thứ 7 này có lịch gì k
    hom nay con viec gi ko
    tối nay t còn phải làm gì
    hôm nay còn việc gì k
    hôm nay còn việc gì chưa làm ko
    nay còn gì phải làm không
    mai mấy giờ e phải [đi làm] ấy nhỉ
    sáng mai có hẹn với ai không ta
    [tái khám] của bà ngày mấy vậy
    t7 này bận gì hông
    còn bao nhiêu việc phải làm nữa
    mình trả lời [cô giáo] chưa nhỉ
    mấy giờ [đón con]
    đọc lịch ngày mai cho mình
    tuần sau có gì đáng chú ý k
    [đám cưới thảo] hôm nào ấy
    nay mình quên làm gì hông ta
    lich hom nay co gi
    việc nào quá hạn rồi
    [vé tàu] mấy giờ đi vậy
    mình định gọi lại cho ai ấy nhỉ
    thứ năm mình hẹn với ai
    hôm nay phải nhắn tin cho ai
    thứ năm có gì không
    mình còn bao nhiêu việc
    còn mấy việc trong danh sách
    bao giờ mình có [hẹn] ở ngân hàng
    [thú y] mấy giờ nhỉ
    khi nào mình phải ra [sân bay]
    [cắt tóc] hôm nào vậy
    thứ hai mình làm gì
    mai có việc gì không
    chiều thứ năm mình rảnh không
    còn gì chưa xong
    tiếp theo là việc gì
    mình [đóng tiền nhà] chưa nhỉ
    chủ nhật có kế hoạch gì không
    mai có gì không
    thứ bảy mình rảnh không
    [nha sĩ] khi nào ấy nhỉ
    hôm nay mình phải làm gì
    chiều nay có phải đi đâu không
    [yoga] mấy giờ
    tuần này có gì
    mình gọi [ngân hàng] chưa nhỉ
    cuối tuần mình có gì không
    tuần này có kế hoạch gì
    ngày mai của mình thế nào
    cuối tuần có kế hoạch gì
    thứ tư mình có gì không
    chiều thứ sáu mình rảnh không
    khi nào mình gặp [lan]
    [họp phụ huynh] khi nào
    [buổi học lái xe] ngày nào
    [hòa nhạc] mấy giờ
    còn việc gì phải làm
    hôm nay mình quên gì không
    mai có gì quan trọng không
    mình định mua gì nhỉ
    mình [gửi hóa đơn] chưa
    mình [gọi thú y] chưa
    [cắt tóc] tuần này phải không
    [tàu] mấy giờ chạy
    hẹn tiếp theo là gì
    có gì gấp không
    [thú y] là ngày nào nhỉ
    hôm nay có gì
    hôm nay còn gì chưa xong
    cho xem việc của mình
    xem danh sách
    đọc danh sách đi chợ giúp mình
    trong danh sách có gì
    lịch hẹn tiếp theo của mình là khi nào`,
  'task.first': `
    nhìn list muốn khóc, làm cái nào trước
    chọn dùm 1 việc đi, lười nghĩ quá
    10 phút rảnh thì làm gì trước
    gio lam gi truoc day
    việc ngập đầu, nên xử cái nào trước
    nhiều việc quá, bắt đầu từ cái nào
    không biết hôm nay nên bắt đầu từ đâu
    chẳng biết làm gì trước
    đầu óc rối quá, việc nào trước
    nói mình biết giờ làm gì đi
    chọn đại một việc cho mình
    làm việc nào trước đây
    mình nên làm gì đầu tiên
    không biết nên làm việc gì trước
    giờ phải bắt đầu từ đâu
    cho mình một việc nhỏ để bắt đầu
    giờ nên làm cái gì
    giờ làm sao, mình rối quá
    cứ nhảy từ việc này sang việc kia, cái nào trước
    danh sách dài quá, chọn giúp một việc
    giúp mình chọn việc tiếp theo
    cái gì cũng gấp, làm gì trước
    mình có nửa tiếng, nên làm gì
    chả biết bắt đầu kiểu gì
    nói một việc để mình làm thôi
    rối tung lên rồi, làm gì trước đây
    bao nhiêu là việc, biết bắt đầu từ đâu
  `,
  'habit.ask': `
    tuần này [tập gym] mấy buổi rồi
    hôm nay học [duolingo] chưa ta
    mình [ngủ sớm] được mấy hôm liên tục rồi
    hôm qua có [đi bộ] ko nhỉ
    hôm nay mình [giãn cơ] chưa
    tuần này mình có [đọc sách] không
    lần cuối mình [chạy bộ] là khi nào
    thứ hai mình có tập [yoga] không
    tuần này mình [chạy] mấy lần
    hôm kia mình có viết [nhật ký] không
    hôm qua mình [thiền] chưa
    hôm nay [tập thể dục] chưa
    chuỗi [yoga] của mình được bao lâu
    lần cuối mình [chạy] là khi nào
    mình [đọc] mấy ngày liên tiếp rồi
    tháng này đi [gym] mấy lần
    chủ nhật có viết [nhật ký] không
    tháng này [bơi] mấy lần`,
  'bill.ask': `
    tháng này tốn bao nhiêu tiền đăng ký
    [netflix] mỗi tháng bao nhiêu tiền vậy ta
    [netflix] bao giờ hết hạn vậy
    [netflix] tháng này trừ tiền chưa ta
    [icloud] tháng bao nhiêu ấy nhỉ
    tháng này còn khoản nào chưa đóng
    [phí chung cư] đóng ngày mấy
    đang xài những gói trả tiền nào
    [canva] gia hạn hôm nào
    bữa nay có bị trừ tiền gì ko
    [phòng gym] bao nhiêu tiền
    mình trả bao nhiêu cho [netflix]
    [spotify] giá bao nhiêu
    mình đang có những gói nào
    một tháng hết bao nhiêu tiền các gói
    tổng tiền các gói đăng ký là bao nhiêu
    [netflix] hết mấy tiền một tháng
    khi nào phải trả [tiền nhà]
    bao giờ đóng [tiền điện]
    tuần này có hóa đơn nào phải trả không
    [tiền mạng] hạn khi nào
    khi nào đóng [bảo hiểm nhà]
    tiền [nước] tháng này trừ chưa
    tháng này đóng tiền [mạng] chưa ta
    bao giờ phải đóng tiền [mạng]
    mình đóng tiền [điện] chưa
    mình trả bao nhiêu tiền đăng ký
    [gym] tốn bao nhiêu
    khi nào trừ tiền tiếp
    [tiền nhà] bao nhiêu
    mỗi tháng mình trả những gì
    khi nào trừ tiền [spotify]
    [netflix] còn chạy không
    gói nào đắt nhất
    [gói điện thoại] khi nào hết hạn`,
  'meal.ask': `
    tối qua mình ăn món gì ấy nhỉ
    nay nạp bao nhiêu calo rồi
    tô phở bao nhiêu calo ta
    hôm nay ăn mấy bữa rồi
    từ sáng tới giờ ăn gì rồi
    trưa nay mình ăn gì nhỉ
    hôm nay bao nhiêu calo rồi
    hôm qua mình ăn gì
    mình ăn bao nhiêu rồi
    cho xem các bữa ăn
    sáng nay ăn gì ta
    một quả chuối bao nhiêu calo
    bát cơm có bao nhiêu calo`,
  'water.ask': `
    nay uống đc mấy cốc nước r
    còn phải uống bao nhiêu nước nữa
    nước hôm nay đủ 2 lít chưa
    hôm nay mình uống bao nhiêu nước rồi
    nay uống nước đủ chưa
    uống được mấy ly nước rồi
    hôm nay uống bao nhiêu nước
    mình uống mấy ml nước rồi
    nước hôm nay bao nhiêu
    được bao nhiêu nước rồi nhỉ
    hôm nay uống bao nhiêu nước rồi
    mình uống đủ nước chưa
    còn thiếu bao nhiêu nước
    mình uống mấy ly rồi
    uống vậy đủ chưa`,
  'dose.ask': `
    hôm nay mình uống [thuốc] chưa
    t uống [thuốc huyết áp] chưa nhỉ
    cữ [thuốc] kế tiếp mấy giờ
    sáng nay có uống [sắt] không ta
    con bé uống [siro] lúc mấy giờ ấy
    hom nay uong [thuoc] chua ta
    mình đang uống [thuốc] gì
    lần cuối uống [paracetamol] là khi nào
    hôm nay mình uống [thuốc] chưa nhỉ
    mình uống [thuốc] chưa ta
    sáng nay uống [ritalin] chưa
    không nhớ đã uống [thuốc] chưa
    hôm nay còn phải uống [thuốc] gì nữa
    nay uống [vitamin] chưa nhỉ
    hôm nay uống [thuốc] chưa
    uống [vitamin] chưa nhỉ
    hôm nay còn phải uống [thuốc] gì
    khi nào uống [viên] tiếp theo
    [sắt] hôm nay mình uống chưa ta
    trưa nay uống [thuốc] chưa nhỉ
    mình uống [concerta] chưa`,
  'food.ask': `
    trong tủ lạnh còn gì ăn được không
    [thịt bò] trong tủ lạnh để được tới khi nào
    tủ lạnh còn gì không
    tủ lạnh còn gì ăn không ta
    trong tủ lạnh còn gì ăn đc ko
    nhà còn [panadol] k
    tủ lạnh còn gì k ta
    trong tủ lạnh còn gì ăn ko
    nhà còn [trứng] ko
    trong tủ lạnh còn gì ăn không
    tủ lạnh còn gì ăn đc k ta
    [thịt bò] trong tủ để tới khi nào hết hạn
    còn [mì gói] hông
    [tôm] trong ngăn đá còn ko
    hộp [dâu] hạn tới hôm nào
    nhà mình hết [bia] chưa
    nấu canh chua thì thiếu gì trong tủ
    đồ gì trong tủ sắp hư vậy
    [gạo] còn đủ ăn ko
    tu lanh con gi an
    nhà còn [sữa] không
    còn [phô mai] không
    nhà còn [bơ] không
    có [trứng] không
    còn mấy quả [trứng]
    trong tủ lạnh có gì
    mình còn [bánh mì] không
    hết [nước cam] chưa
    có cần mua [sữa] không
    còn [gạo] không
    tủ lạnh còn gì
    nhà có [hành] không
    [sữa chua] khi nào hết hạn
    ngăn đông còn gì không
    có [sữa] không
    nhà có [khoai tây] không
    nhà có gì ăn
    cái gì sắp hết hạn
    [thịt gà] để được bao lâu nữa
    có cần mua [trứng] không
    [giò] còn ăn được không
    còn [mì] không
    trong tủ lạnh có [phô mai] không`,
  'week.ask': `
    tuần này mình làm được gì rồi
    tuần này mình làm được những gì rồi
    tuần này mình ổn không, tổng kết đi
    7 ngày qua mình làm được gì
    cho coi thống kê tuần
    tuần qua của mình ra sao
    tuần trước thế nào
    tóm tắt tuần của mình đi
    cho mình xem báo cáo tuần
    báo cáo tuần đi
    tuần này mình làm tốt không
    tuần này có tốt không
    tuần này mình có năng suất không
    tổng kết tuần
    tuần của mình qua con số
    xem báo cáo tuần trước
    nhìn lại tuần này
    tuần này mình làm xong những gì
    tuần trước mình làm được bao nhiêu việc
    tuần vừa rồi mình thế nào`,
  'focus.start': `
    bật 20 phút [dọn phòng] đi
    hẹn giờ 30 phút để [học bài]
    bật hẹn giờ 45 phút [làm bài tập]
    bật 30 phút tập trung đi
    bật tập trung 25 phút, [học tiếng anh]
    bấm giờ 30 phút mình [dọn phòng]
    tập trung 30 phút [học tiếng anh]
    bật tập trung 25p đi
    bật hẹn giờ tập trung 25 phút đi
    tập trung 30p nào
    hẹn giờ tập trung 25 phút nhé
    bấm giờ 30p để [học tiếng anh]
    bấm giờ 30p [học từ vựng]
    tập trung 15 phút [dọn phòng]
    cho t 20p [dọn bàn]
    bật pomodoro cái
    giờ ngồi [viết cv] nửa tiếng, canh giờ dùm
    50 phút [ôn thi] nha, bắt đầu
    ngồi làm [kế toán] 1 tiếng ko đứng dậy
    tap trung 20 phut
    canh mình 10 phút [gấp đồ]
    bắt đầu đếm giờ, [học từ vựng] 15 phút
    mình sẽ [học] 45 phút
    giờ [dọn dẹp] 20 phút
    [đọc sách] 30 phút bây giờ
    để mình [viết] một tiếng
    muốn tập trung vào [báo cáo] nửa tiếng
    bấm giờ 15 phút [dọn phòng]
    mình bắt đầu làm [slide], 25 phút
    giúp mình tập trung 40 phút
    chỉ mười phút [rửa bát]
    nửa tiếng cho [email]
    giúp mình tập trung vào [hóa đơn]
    làm [bài tập] 20 phút nào
    giờ mình cần tập trung
    ở bên mình lúc mình [dọn bếp]
    hẹn giờ 25 phút để [viết luận]
    đặt hẹn giờ 10 phút
    hẹn giờ 15 phút nhé [giặt đồ]
    bắt đầu phiên tập trung [học toán]
    pomodoro cho [thuế]
    bật hẹn giờ đi, mình phải làm [bài tập]
    bấm giờ lúc mình [hút bụi]
    tập trung 25
    thêm hẹn giờ 5 phút nữa
    30 phút không đụng điện thoại, bắt đầu nào
    từ giờ nửa tiếng không điện thoại
    bật cho mình 20 phút tập trung không nghỉ
    25 phút [ôn bài] rồi nghỉ một chút
    40 phút liền, bắt đầu luôn
    rồi 15 phút [dọn giấy tờ] nào`,
  'plan.start': `
    [dọn nhà đón tết] nhiều quá, chia nhỏ ra giúp mình
    lập kế hoạch [ôn ielts] đi
    giúp mình lên từng bước để [xin visa]
    muốn [mở quán nhỏ] mà chẳng biết bắt đầu sao
    lên kế hoạch [đầy tháng cho bé] với mình
    giúp mình chuẩn bị [chuyến đi đà lạt]
    không biết bắt đầu [dọn ga ra] từ đâu
    bắt đầu [luận văn] thế nào đây
    chia [tổng vệ sinh] thành từng bước
    chia nhỏ [đơn xin việc] này giúp mình
    [chuyển nhà] lớn quá, giúp mình lên kế hoạch
    cùng lên kế hoạch [đi chơi] nào
    mình cần kế hoạch cho [kỳ thi]
    lập kế hoạch từng bước cho [thuế]
    giúp mình tổ chức [đám cưới]
    [bài thuyết trình] lớn quá, bắt đầu từ đâu
    cùng lên kế hoạch [sinh nhật bố] được không
    cần giúp lên kế hoạch [kỳ nghỉ]
    lên kế hoạch [chuyển nhà] theo từng bước nhỏ`,
  'cycle.ask': `
    bao giờ tới dâu nữa vậy
    tháng này mình trễ kinh mấy ngày rồi
    ngày dự kiến có kinh là hôm nào
    khi nào mình tới tháng
    kỳ kinh tới là khi nào
    bao giờ mình có kinh
    kinh nguyệt trễ chưa
    còn mấy ngày nữa tới tháng
    chừng nào tới kỳ
    khi nào đến kỳ kinh tiếp`,
  'weather.ask': `
    mai trời có mưa không
    mai [sài gòn] có mưa ko
    chiều nay có mưa k
    mai có mưa ko
    mai có mưa ko v
    cuối tuần này [đà lạt] có mưa ko
    [đà nẵng] mai nắng ko
    đi làm có cần áo mưa hông
    mai [hà nội] mấy độ
    [sapa] tuần này có tuyết không
    cuối tuần đi biển [vũng tàu] trời đẹp ko
    chiều có giông không vậy
    toi nay co mua khong
    bão vô tới [quảng ngãi] chưa
    mai nắng gắt không để mang nón
    có cần áo len không
    [đà lạt] mai mưa không
    thời tiết [đà lạt]
    thời tiết [phú quốc]
    [hà giang] mai lạnh không
    mai [sài gòn] có mưa không
    thời tiết [đà nẵng]
    [đà nẵng] mai có nắng không
    mai [đà nẵng] mưa không
    thời tiết [đà nẵng] hôm nay
    mai [hải phòng] có mưa không
    [huế] hôm nay có lạnh không
    mai [cần thơ] nóng không
    thời tiết ở [nha trang] thế nào
    [vũng tàu] hôm nay mưa không
    thời tiết [hạ long]
    thời tiết ở [paris] ngày mai
    mai [sa pa] lạnh ko
    cuối tuần [hội an] có mưa ko
    mai có lạnh ko
    hôm nay có mưa ko
    [quy nhơn] mai mưa ko
    mai có cần mang ô không
    lát nữa có mưa không
    tối nay có lạnh không
    ngoài trời thế nào
    có nên mặc áo khoác không
    hôm nay bao nhiêu độ
    mai có mưa không
    cuối tuần có nắng không
    thời tiết thứ bảy
    thời tiết [hà nội]
    ngày mai trời mưa không
    trời hôm nay thế nào
    thời tiết ngày mai
    chủ nhật có nóng không
    tối nay có gió không
    sáng nay lạnh không
    có cần mang áo mưa không
    chiều nay trời có nắng không
    đêm nay có lạnh lắm không
    có bão không
    mai trời đẹp không
    trời có mưa nữa không`,
  talk: `
    chỗ ngồi của mình là 12
    tủ đồ của mình số 15
    mã cửa nhà mình là 4711
    chỗ để xe của mình là B3
    tháp eiffel cao bao nhiêu
    tự nhiên thèm trà sữa
    biết vậy hồi nãy mang dù
    hồi nhỏ mình hay đi câu cá với ba
    cảm ơn nha
    cam on nha
    hôm qua thức tới 3h sáng coi phim
    tối nay ăn gì đây ta
    thôi kệ đi
    hồi nhỏ t thích vẽ lắm
    con mèo nhà t nó ngủ cả ngày
    kể chuyện cười nghe coi
    kể chuyện cười nghe chơi
    bạn là người thật hay máy z
    sáng giờ lướt tiktok ko làm đc gì hết
    sếp hỏi báo cáo mà mình cứ ậm ừ
    hồi đó má hay nấu thịt kho ngày tết
    mình hay quên uống nước lắm
    không biết người ta dậy 5h sáng chạy bộ kiểu gì
    ở quê giờ này chắc đang gói bánh chưng
    tủ lạnh nhà mình kêu rè rè
    đang nằm nghe mưa
    nay ở nhà một mình
    cà phê sữa đá là chân ái
    vừa cắt tóc mà không ai nhận ra
    sao con người phải ngủ nhỉ
    bạn thích ăn món gì
    thiền chắc không hợp với mình
    tiền nhà ở sài gòn chỗ nào cũng vậy
    hồi cấp 3 sáng nào cũng ăn xôi cổng trường
    nha sĩ kể chuyện cười lúc đang khoan răng
    gym giờ này toàn người quen
    coi xong tập cuối rồi, không biết coi gì nữa
    đang tô màu cho đỡ căng thẳng
    đang kẹt ở sân bay
    tự nhiên nhớ mùi xăng hồi nhỏ
    thứ 7 mà cũng có người họp
    đang chờ đồ ăn giao tới
    mình không ăn được hành
    hom nay khong co gi dac biet
    netflix có phim mới kìa
    mình là cú đêm
    bạn có biết hát không
    chỉ nói chơi vậy thôi
    thôi ngủ đây
    ba mình uống trà thay nước
    đọc sách giấy vẫn thích hơn
    chắc kiếp trước mình là con mèo
    hôm nay mặc áo đôi với con
    noel năm nay chắc ở nhà
    mình thích đi khám răng ở chỗ cũ hơn
    sữa hạt với sữa bò cái nào ngon hơn ta
    hồi đó đi học toàn đi bộ 5 cây số
    nước ở đây uống có mùi clo
    ai nghĩ ra báo cáo tuần vậy trời
    tập yoga mà ngủ quên trên thảm luôn
    nghe nói uống cà phê buổi sáng tốt lắm
    chưa bao giờ mình viết nhật ký quá ba ngày
    bạn làm được gì cho mình
    bạn giúp được gì
    mai lúc 6 giờ
    lúc 9 giờ
    thứ sáu
    cái kia
    to hơn chút
    nhỏ hơn
    như mọi khi
    cái màu xanh
    hồi xưa mình đá bóng mỗi chủ nhật
    ngày xưa mình bơi mỗi sáng
    hồi đi học thứ năm nào tụi mình cũng học bơi
    hồi sinh viên cuối tuần nào mình cũng đi làm thêm
    cuối cùng cũng hết kinh
    sáng nay mình sạch kinh rồi
    phim hôm qua hơi dài
    sáng nay quên uống [thuốc]
    mình chưa uống [magie]
    mình uống [thuốc] chưa nhỉ
    mình không thích uống nước
    cả ngày chưa ăn gì
    khỏe không
    cảm ơn nhiều
    cảm ơn bạn nhiều nha
    cảm ơn nghen
    cảm ơn nhé
    ơn trời xong rồi
    cảm ơn bạn lắm luôn
    cảm ơn vì đã nghe mình
    bạn vui tính ghê
    mình chưa [giặt đồ]
    mình không mua [sữa]
    vẫn chưa đóng [tiền nhà]
    thứ hai quên đi [nha sĩ]
    nên uống nhiều nước hơn
    mình thích [phô mai]
    [phô mai] vị lạ lạ
    đã 4 giờ rồi mà chưa làm được gì
    bạn nghĩ gì về [pizza]
    tối nay ăn gì
    hôm qua ai thắng
    chúc ngủ ngon
    mai gặp nhé
    ăn no quá
    tối qua uống hai lon bia
    xem phim cả tối
    phim chiếu lúc 7 giờ
    cửa hàng đóng cửa lúc 6 giờ
    3 giờ là tan học
    sáng nay mình dậy lúc 7 giờ
    thức tới 2 giờ sáng
    ngủ được 10 tiếng
    mình làm tới 5 giờ
    tan ca rồi
    thứ năm dài ghê
    giờ thì không
    tối nay thì không
    để sau đi
    chắc để mai
    mai thử lại
    lát mình làm
    không có gì mới
    vẫn như mọi khi
    trời tối rồi
    mãi không hết
    đành vậy thôi
    từng chút một
    mình kể cái này nhé
    để mình nghĩ đã
    kể thêm đi
    mình mới mua [giày]
    [sinh nhật] mình tháng năm
    mấy đứa nhỏ ngủ rồi
    mèo nằm trên người mình
    mình đi bộ về
    tụi mình xem phim
    cuộc gọi đó lẽ ra ngắn hơn
    giá mà biết trước
    lên mạng nhiều quá
    mong họp mau xong
    quên uống [thuốc] rồi
    hôm qua quên uống [thuốc]
    năm ngoái mình chuyển nhà
    hôm nay thế là đủ
    no căng bụng
    mấy tuần chưa dọn nhà
    lâu lắm rồi không đi [gym]
    chán quá
    ngồi không thôi
    ước gì là thứ sáu
    bạn là nhất
    hết ý tưởng
    đang nghĩ đổi việc
    7h sáng hồ bơi vắng tanh
    đói quá trời đói
    thèm cà phê ghê
    trưa nay 35 độ
    lại ăn nhiều bánh quá rồi
    mấy đứa nhỏ dậy từ 5h
    nước ngọt có nhiều đường không
    uống cà phê có hại không
    hôm nay mình về sớm
    mình mơ lạ lắm
    đói quá
    tối qua ăn trễ quá
    chạy bộ chán lắm
    hồi trước mình chạy nhiều
    cuốn sách chán quá
    lại bỏ buổi yoga
    ghét uống thuốc
    nước nhạt quá
    lạnh quá
    xem netflix cả đêm
    quên mất định nói gì
    đề thi khó quá
    mai là ngày trọng đại
    thức tới 3 giờ
    thèm sô cô la
    đoán xem chuyện gì xảy ra
    bạn không tin đâu
    chuyện dài lắm
    thôi kệ
    đùa thôi
    ý mình không phải vậy
    không hẳn
    một chút
    phức tạp lắm
    nằm sofa cả ngày
    đang trên đường về
    đang trên tàu
    đang họp
    đang đợi xe buýt
    8 giờ sáng xe buýt đông nghẹt
    kể chuyện cười đi
    nữa đi
    kể chuyện cho mình nghe
    làm thơ tặng mình
    hát cho mình nghe
    chơi trò gì đi
    cho mình lời khuyên
    động viên mình đi
    9h tối mà trời còn sáng
    nửa đêm mà vẫn 30 độ
    7 rưỡi rồi mà mình còn mặc đồ ngủ
    bạn tên gì
    bạn mấy tuổi
    đang chuẩn bị bất ngờ cho vợ
    đi bộ dưới mưa
    lại gọi pizza
    tối nay không làm gì hết
    một năm trôi nhanh quá
    mới thứ ba thôi
    đã tháng mười hai rồi
    tự nhiên thèm chè
    ăn cưới đông quá trời
    hồi trước thứ ba nào mình cũng đi bơi
    hồi nhỏ tối nào mình cũng đọc sách
    tự nhiên thèm phở quá
    thèm ăn kem ghê
    hôm nay chưa làm được gì
    hôm nay chưa ra khỏi nhà
    tuần này chưa đi bơi được
    hôm nay chưa tập thể dục
    chưa học được chữ nào`,
  glad: `
    mùi cà phê thơm ghê
    con bé nhà mình nay biết đi rồi
    tối qua coi phim hay lắm
    nhỏ bạn thân sắp lấy chồng
    con mèo nhà mình mập ghê
    hôm qua đi nhậu vui quá
    haha con mèo nhà mình ngủ trong hộp
    phim hôm qua hay ghê
    con mèo nhà mình đẻ rồi, 4 con lận
    phim hôm qua hay dữ luôn
    con mèo nhà mình dễ thương lắm luôn
    nay trời đẹp dã man
    phim hôm qua hay xỉu
    con mèo nhà mình dễ thương ghê
    bạn thân mình sắp lấy chồng
    cuối tuần vừa rồi vui lắm
    haha dễ thương ghê
    ny mới cầu hôn mình đó
    hôm nay được tan làm sớm
    con trai tự dọn phòng, không tin nổi
    má làm bánh xèo ngon xỉu
    chồng rửa chén không cần nhắc luôn
    họp xong sớm nửa tiếng, đã ghê
    trời mưa nằm nghe nhạc sướng gì đâu
    lâu lắm mới ngủ tới 9h
    nay có người khen áo mình đẹp
    bé gọi mẹ lần đầu tiên
    mai được nghỉ rồi yeah
    chè bưởi nhà cô ba ngon nhức nách
    ba mình xuất viện rồi
    crush rep tin nhắn rồi
    tối qua đi nhạc sống phê lắm
    cả nhà quây quần ăn lẩu ấm cúng ghê
    hoa mình trồng nở rồi nè
    săn được đôi giày giảm nửa giá
    sếp cho cả phòng nghỉ chiều nay
    nha sĩ bảo răng mình đẹp, không phải làm gì hết
    mưa xong mát rượi thích ghê
    bánh sinh nhật năm nay dễ thương xỉu
    bố mình ra viện rồi
    mẹ khỏe lại rồi, mừng quá
    mình thuê được nhà rồi
    kết quả khám ổn, may quá
    tối qua ngủ ngon như em bé
    hôm nay [nha sĩ] dễ thương
    hôm nay đi làm cũng ổn
    hôm nay sếp dễ tính
    nói chuyện với [anna] vui ghê
    chủ nhật vui lắm
    tuần sau sẽ đỡ hơn
    sắp cuối tuần rồi
    chủ nhật vui vẻ
    [anh trai] mình ghé hôm thứ bảy
    đọc xong [cuốn sách], hay lắm
    tìm thấy tấm ảnh cũ
    cũng còn may
    nói chuyện vui với [chị gái]
    thấy đỡ hơn chút
    vui ghê
    buổi tối đẹp quá
    cháu mình hôm nay đi học buổi đầu
    hàng xóm sắp nuôi chó con
    em họ mình mới đính hôn
    dì mình sắp 70 tuổi rồi
    chị đồng nghiệp mang bánh cho, dễ thương ghê
    em bé cười lần đầu tiên
    có người tặng hoa cho mình
    hát tới nửa đêm luôn
    anh mình cuối cùng cũng tìm được nhà
    đứa bạn sắp sinh em bé
    mong tới thứ bảy quá
    buổi nhạc thứ sáu trước hay lắm
    hàng xóm mới dễ thương
    chó của mình dễ thương quá
    con trai mình rụng răng đầu tiên
    con gái mình được điểm mười toán
    con mèo biết mở cửa rồi
    mình thích chủ nhật
    cuối cùng cũng thứ sáu
    bác sĩ tốt lắm
    trời nắng đẹp
    đội mình thắng rồi
    bọn trẻ cuối cùng cũng ngủ
    mình đang yêu
    hôm nay mình vui lắm
    ngày đẹp quá
    mong tới thứ bảy
    hôm qua vui ghê
    cuối cùng cũng về nhà
    hôm nay có lương
    hòa nhạc hay quá
    đám cưới đẹp lắm
    tuần sau bà mình tròn 80 tuổi
    thứ bảy anh mình cưới
    đồng nghiệp cho mình bánh
    con gái mình đi học ngày đầu
    chủ nhà tốt bụng
    cuối cùng cũng họp xong
    nhảy cả đêm
    sáng nay thấy con cáo
    gặp lại bạn cũ
    chủ nhật đi hồ vui ghê
    hôm qua cười quá trời
    nói chuyện tới hai giờ
    hôm nay là ngày tốt
    mai được ngủ nướng
    trời đẹp quá
    hôm qua trời đẹp
    tự nhiên thấy vui
    haha cháu mình hóa trang thành củ cà rốt
    bạn thân sắp tới chơi, vui quá trời
    canh bà nấu ngon ghê
    hoàng hôn hôm nay đẹp quá
    ăn tối cười chảy nước mắt
    bạn cũ nhắn cho mình một tin dễ thương lắm
    có người mời mình cà phê, tốt bụng ghê
    chó con ngủ quên trong giày mình haha
    buổi gặp vui hơn mình tưởng
    cuối cùng cũng có nắng
    có vé xem ca nhạc rồi, không tin nổi
    mê bài hát này quá
    chiều nay dễ chịu ghê
    mừng cho em họ mình quá
    bánh ngon quá trời
    bữa tối ngon tuyệt
    buổi tối vui thật
    vở kịch hay lắm
    chương trình đỉnh quá
    ngày vui nhất lâu nay
    cười muốn xỉu
    anh ấy tốt bụng lắm
    nhà mới đẹp ghê
    không khí ở đây vui quá
    hài lòng với kết quả
    ổn hơn mình nghĩ nhiều
    bác sĩ dễ thương ghê
    hôm nay chó nhà mình quấn mình ghê
    nhà thơm mùi bánh
    đèn khắp nơi đẹp quá
    tuyệt
    đỉnh
    nắng đẹp
    nó sinh em bé rồi
    cuối cùng cũng nghỉ lễ`,
  proud: `
    hôm nay được khen nè
    hihi mới được tăng lương
    hôm nay được sếp khen kkk
    mình tự sửa được cái vòi nước luôn
    cả tuần không trễ giờ ngày nào
    khách hàng gửi mail khen mình
    bảo vệ luận văn được 9 điểm
    lần đầu tự nấu được nồi phở
    nói tiếng anh với khách mà không run
    cuối cùng mình cũng chạy hết 5 cây số
    hôm nay mình từ chối tăng ca luôn
    cô giáo khen bài văn của mình
    sếp khen mình trước cả phòng
    cả nhóm cảm ơn mình
    mình được tăng lương
    mình được thăng chức
    mình có [việc mới]
    mình đậu [kỳ thi] rồi
    [thi] cũng ổn
    tự hào về mình ghê
    sếp khen mình
    mình được nhận việc rồi
    thi đậu bằng lái rồi
    mình đạt được mục tiêu rồi, vui quá
    hôm nay mình dám nói ra suy nghĩ của mình
    thuyết trình suôn sẻ lắm
    sếp bảo mình làm rất tốt
    phỏng vấn ngon lành luôn
    lần đầu mình dám từ chối, thấy nhẹ người
    hôm nay mình can đảm lắm
    lần này mình giữ được bình tĩnh
    nói xong ai cũng vỗ tay
    mình nói trước đám đông mà vẫn sống
    cuối cùng cũng dám hỏi anh ấy
    mình được điểm cao nhất lớp
    tự mình làm được hết
    làm lần đầu mà được luôn`,
  angry: `
    nay bị sếp mắng trước mặt cả phòng
    trời ơi kẹt xe muốn xỉu
    sếp lại mắng mình trước mặt mọi người
    dạo này trời lạnh ghê
    ông xã ngáy to quá trời
    trời ơi kẹt xe kinh khủng
    sếp mình khó tính ghê
    con mèo lại cắn dây sạc
    sếp lại đổi ý nữa rồi
    nay kẹt xe kinh khủng
    sếp lại giao thêm việc chán ghê
    kẹt xe muốn xỉu
    con mèo vừa làm đổ ly cà phê của mình
    noel gì mà nóng ghê
    sếp mình hôm nay khó chịu ghê
    nay sếp khó ở ghê
    con mèo lại cắn đứt dây sạc của mình r
    hôm nay kẹt xe kinh khủng
    sếp t khó tính kinh khủng
    kẹt xe cả tiếng đồng hồ
    trời lạnh muốn xỉu
    sài gòn nay lạnh ghê ta ơi
    sếp lại dời họp, y như rằng
    hẹn 8h mà 9h chưa thấy mặt
    mới lau nhà xong con chó chạy vô đầy bùn
    cúp nước từ sáng tới giờ
    tiền điện tháng này muốn đứng tim
    nha sĩ bắt chờ cả tiếng rưỡi
    ai lại đậu xe chắn cửa nhà mình
    karaoke kẹo kéo lại bắt đầu rồi
    app ngân hàng lỗi hoài
    mưa ướt hết đồ mới phơi
    mua trái cây về bị dập hết
    thằng em lấy xe mình đi không nói
    đồ ăn giao tới nguội ngắt còn thiếu
    nắng gì mà như thiêu như đốt
    họp gì mà họp hoài
    ghét nhất là phải gọi điện thoại
    xếp hàng mua vé cả buổi rồi hết vé
    nói 3 lần rồi mà ổng vẫn quên
    buc minh qua troi
    wifi quán này chậm như rùa
    muỗi gì mà nhiều dữ thần
    ai uống hết cà phê mà không pha lại vậy trời
    thuốc gì mà đắng nghét
    gói mạng mới mà chậm hơn gói cũ
    hẹn thợ sửa máy lạnh mà ổng cho leo cây
    deadline dời sớm lên mà không ai báo
    8 giờ sáng tàu đông nghẹt
    mới 7 giờ sáng mà đã tắc đường
    đồ ăn dở tệ
    sáng nay đi trễ
    sao [netflix] đắt thế
    ghét [phòng gym]
    tàu 8 giờ bị trễ
    [cuộc họp] chán lắm
    mưa cả ngày
    ai cũng phiền
    mất [chìa khóa] rồi
    xe buýt đông quá
    trời nóng quá
    [hàng xóm] ồn quá
    nhà bừa quá
    xe buýt không tới
    kẹt xe kinh khủng
    mất cả buổi
    tốn 200 nghìn
    cái gì cũng đắt
    điện thoại hết pin
    đáng lẽ phải dễ hơn
    đồng nghiệp lại hủy hẹn
    con chó bên cạnh ồn ghê
    cái mail đó khó chịu thật
    hay thật, giờ lại còn có tuyết
    lại thêm chuyện này nữa
    cái gì cũng dời tới dời lui
    nước tràn khắp bếp
    mưa từ trưa tới giờ
    bạn mình hủy hẹn phút chót
    mấy đứa nhỏ làm mình phát điên
    sếp lại cáu
    kẹt xe phát sợ
    ghét thứ hai
    giá cả điên thật
    wifi lại mất rồi
    cạn lời
    con mèo làm vỡ ly
    8h sáng mà xe buýt chật cứng
    xếp hàng cả tiếng ở bưu điện
    con chó lại lăn vào bùn
    đội mình lại thua
    tivi chẳng có gì xem
    vừa lỡ chuyến xe buýt
    về tới nhà ướt như chuột
    văn phòng lạnh quá trời
    máy lạnh lại hư
    chị quản lý đổi hết vào phút chót
    thang máy lại kẹt
    bỏ quên cây dù ở đâu rồi
    cuộc họp 9h sáng như trò đùa
    nhà thuốc đông kinh khủng
    cái áo chật quá
    ổ bánh mì mà 50 ngàn
    công trình bên cạnh 6h sáng đã ồn
    chịu luôn
    không hiểu nổi cái đơn này
    thợ xây làm mình thức từ 7h
    đặt đồ ăn mà chưa thấy tới
    hàng xóm nhậu tới 3h sáng
    trà lại nguội rồi
    cơm khét mất rồi
    vỡ cái ly mình thích nhất rồi
    máy giặt kêu lạ quá
    cái đèn không hợp chút nào
    hôm qua thợ không thèm tới
    8h rồi mà họ chưa mở cửa
    sân đầy lá
    mưa từ sáng tới giờ luôn
    vẫn còn mưa
    con chó cắn giày mình
    thứ hai là tệ nhất
    cà phê nguội rồi
    đổ cà phê lên máy tính
    pizza nguội ngắt
    lại nấu cháy cơm
    phòng gym đông quá
    mưa to quá
    tàu bị hủy
    lỡ tàu rồi
    kẹt xe
    netflix chẳng có gì xem
    điện thoại chậm quá
    không tìm thấy kính
    quên mang ô
    sếp mắng mình
    họp lâu quá trời
    bọn trẻ cãi nhau
    chị mình phiền ghê
    mất mạng rồi
    máy tính treo
    tiệm đóng cửa rồi
    máy rửa bát hỏng rồi
    làm vỡ đĩa
    phòng mình bừa quá
    lạnh muốn chết
    nóng quá trời
    dạo này tv chẳng có gì hay
    thứ bảy mình trượt chân ở cầu thang
    thứ ba máy nước nóng bị hư
    thứ hai loạn hết cả lên
    ăn tối lúc 10h, thiệt tình
    hôm qua 5h cúp điện
    chủ nhật tụi mình đi lạc
    bạn cùng phòng không bao giờ dọn
    thợ sửa ống nước lại tới trễ
    xe kêu lạ lắm
    lớp bị hủy, tiếc quá
    ngân hàng đóng cửa
    gãy kính rồi
    bữa tối đắt quá
    nó lại hủy hẹn
    cô ấy không bao giờ trả lời
    trời ơi tắc đường quá
    nóng muốn xỉu
    tóc mình xấu quá
    giày ướt hết
    họp chán quá
    hồ bơi lại tăng giá rồi
    tiền nhà năm nào cũng tăng
    nhà mạng lại tăng giá cước
    dạo này xe buýt đông kinh khủng
    xe buýt lại đến muộn
    tìm chỗ đậu xe muốn khùng
    ông tầng trên lại khoan tường
    app văng mất tiêu bài mình viết
    sếp lại quăng thêm việc cho mình
    shipper quăng hàng qua hàng rào
    cái máy in này tức ghê
    đường nào cũng đào, bực mình
    họ làm mất vali của mình, hay ghê
    mẹ chồng lại chê mình nấu ăn
    khách hàng nói chuyện vô duyên quá
    khách sắp tới mà nhà như bãi chiến trường
    bốc thăm trúng món xấu hoắc
    cô mình lại nói móc mình
    bữa tối dở ẹc
    vở kịch dở quá
    phiền ghê
    vớ vẩn thật
    cô ấy cáu kỉnh cả ngày
    phục vụ tệ nhất từ trước tới giờ
    chẳng được tích sự gì
    phí thời gian ghê
    ở đây ồn quá
    em gái làm mình phát điên
    sếp mình quá đáng thật
    mất cả tiếng chẳng được gì
    ở đây hôi quá
    họp kiểu đó nhắn hai dòng là xong
    con chó ăn trộm bánh của mình
    bạn cùng phòng ăn hết đồ thừa của mình
    nó gọi mình lúc 2 giờ đêm
    nó đánh thức mình lúc 4 giờ sáng
    mình ghét rửa bát
    mình ghét hút bụi
    ghét đóng thuế
    ghê
    ngày mai chắc địa ngục
    ba mẹ sắp tới mà chưa chuẩn bị gì`,
  sad: `
    nhớ nhà quá
    tự nhiên thấy buồn buồn
    nhiều lúc thấy mình vô dụng ghê
    noel mà phải trực ca đêm buồn thật
    chán quá chẳng muốn làm gì
    chán ghê, chẳng muốn làm gì hết
    chán chả muốn làm gì
    lại quên sinh nhật má rồi, tệ thật
    tết này không về quê được
    nhìn bạn bè ai cũng thành công mà tủi
    nhỏ bạn thân dạo này né mình
    cây mai của ba chết rồi
    lại bỏ tập gym, mình chẳng làm được gì ra hồn
    thi lại lần 3 vẫn rớt
    nhớ ngoại quá, ngoại mất một năm rồi
    người ta seen không rep
    cứ nghĩ tới công việc là muốn khóc
    mình làm mẹ mà dở quá
    lo tiền nhà tháng sau quá
    buon qua ban oi
    chắc chẳng ai cần mình
    bạn thân đi định cư rồi, trống trải ghê
    mình tập hoài mà không giảm được ký nào
    họ không nhận mình
    chuyến đi bị hủy, mình mong mãi
    mình mất việc rồi
    con mèo nhà mình mất rồi
    bà mình mất hôm chủ nhật
    con thỏ nhà mình chết sáng nay
    bạn gái bỏ mình rồi
    tụi mình chia tay sau năm năm
    lại bị từ chối nữa
    mình thi rớt rồi
    bạn mình đang nằm viện
    cả ngày không ai nhắn cho mình
    hôm nay hơi buồn buồn
    anh ấy hết yêu mình rồi
    mình không có mục tiêu gì trong đời
    mục tiêu xa vời quá
    tháng này kẹt tiền quá
    không biết làm gì nữa
    hôm nay cãi nhau với mẹ
    thứ hai thật kinh khủng
    mình thấy tệ quá
    nhớ [con chó] quá
    mình sợ [nha sĩ]
    muốn khóc
    mai chắc tệ lắm
    việc gì cũng trễ
    bỏ cuộc thôi
    chẳng bao giờ làm xong việc gì
    lúc nào cũng trì hoãn
    lúc nào cũng quên
    hôm nay chẳng làm được gì
    không biết có làm nổi không
    cái cây của mình sắp chết
    bài thi thứ hai làm mình lo quá
    buổi thuyết trình thứ sáu làm mình run
    sợ ngày mai ghê
    quên sinh nhật bạn rồi
    mình thi trượt
    cãi nhau với bạn trai
    nhớ bạn bè quá
    thấy cô đơn
    không ai hiểu mình
    lo cho ngày mai
    sợ bài thi thứ hai
    chẳng làm được gì
    mình lười quá
    trì hoãn cả ngày
    cây của mình chết hết
    hết tiền rồi
    hôm nay mình khóc
    hết kỳ nghỉ rồi
    tối thứ sáu mà ở nhà một mình
    không ai tới tiệc
    ai cũng quên sinh nhật mình
    mình còn chẳng biết mục tiêu của mình là gì
    mình bị quê trước mặt mọi người
    mình luôn làm mọi người thất vọng
    mình làm hỏng hết mọi thứ
    ông ngoại không được khỏe
    không ai hỏi mình có ổn không
    thấy mình vô dụng
    xấu hổ quá
    hôm nay tiễn nhau ở sân bay
    nhớ những ngày xưa
    mình chẳng thuộc về đâu cả
    thấy mình bị bỏ rơi
    hôm nay lòng nặng trĩu
    nghe cô ấy nói mà đau lòng
    bạn thân mình ở xa quá
    câu chuyện đó làm mình khóc
    hơi buồn chút
    nhớ quê quá
    cơn bão tối qua làm mình sợ
    tệ
    tiếc
    hôm nay hơi buồn
    hôm nay bồn chồn quá`,
  tired: `
    đêm qua ngủ có 5 tiếng
    mất ngủ hoài chán ghê
    hôm nay đi làm mệt rã rời
    buồn ngủ quá trời
    trời ơi mệt quá
    đầu óc mình cứ để đâu đâu
    mệt quá trời luôn
    đầu óc dạo này cứ để đâu đâu
    trời ơi mệt xỉu
    mệt quá trời
    hôm qua ngủ có 3 tiếng
    đêm qua ngủ ko được
    mệt ghê á
    hôm nay mệt quá trời
    đêm qua mình ngủ không ngon
    mệt xỉu luôn á
    hàng xóm ồn quá cả đêm không chợp mắt
    con quấy cả đêm, giờ mắt như gấu trúc
    làm 10 tiếng rồi, đuối
    ngủ dậy mà còn mệt hơn lúc đi ngủ
    não đình công rồi
    uống 3 ly cà phê vẫn díp mắt
    đọc một dòng 5 lần không vô đầu
    chạy deadline tới 2h sáng
    cả ngày họp hành hết hơi
    không nhấc nổi người ra khỏi giường
    met qua di
    đầu óc cứ nhảy lung tung không ngồi yên được
    tăng ca ba hôm liền
    nguyên ngày chạy việc vặt mệt bở hơi tai
    nấu cơm xong hết sức ăn luôn
    9 giờ học mà vẫn còn nằm trên giường
    dậy từ 7 giờ mà vẫn mệt
    thức từ 5 giờ không ngủ lại được
    họp tới 5 giờ mệt rã rời
    8 giờ đi làm mà chán quá
    mệt quá
    đêm qua tệ lắm
    chịu hết nổi rồi
    hôm qua căng thẳng quá
    3 giờ sáng không ngủ được
    buồn ngủ
    mai không muốn [đi làm]
    một ngày dài
    tuần này dài quá
    nằm trên giường cả sáng
    đầu óc rối tung
    không ngủ được tí nào
    đi làm dài cả ngày
    kiệt sức rồi
    lười quá
    cần đi nghỉ
    cần nghỉ chút
    hết sức rồi
    hết kiên nhẫn rồi
    hết cả thời gian
    ngày nào cũng vậy
    tuần này dài ghê
    đầu óc mình đầy quá
    không nghĩ nổi gì
    đọc sách buồn ngủ
    em bé thức cả đêm
    tự nhiên dậy lúc 5 giờ
    lại ngủ quên
    ngủ tệ lắm
    cần ngủ
    cần thêm thời gian
    cần thư giãn
    muốn về nhà
    muốn yên tĩnh
    nhiều việc quá
    danh sách dài mãi
    công việc mệt quá
    mai đi làm lại
    3h sáng em bé lại thức
    chuyến đi mệt ghê
    tự nhiên buồn ngủ
    ăn tối với họ hàng mệt ghê
    biết vậy hôm nay ở nhà ngủ
    gần như không ngủ, chắc 3 tiếng
    mắt mở không lên
    đầu óc hôm nay như sương mù
    cạn pin rồi
    người rã rời
    hôm nay làm gì cũng hỏng, đầu óc trên mây
    tối qua trằn trọc mãi
    ba ly cà phê mà vẫn ngủ gật
    chỉ muốn nằm thôi
    ngày gì mà dài thế
    ngồi thẫn thờ cả tiếng
    định xem một tin nhắn mà mất cả tiếng
    định dọn nhà mà rốt cuộc nằm sofa
    hôm nay mình cứ như người mất hồn
    ngủ có 5 tiếng
    ngủ không ngon vì nóng
    đầu như nồi cháo
    hôm nay làm gì cũng không xong
    không còn sức gặp ai
    mệt không muốn làm gì
    đi chợ về mệt lả
    đầu óc cứ để ở đâu
    buồn ngủ ghê
    ngủ có 6 tiếng, haiz
    một ngày gì đâu
    lại ngủ quên nữa rồi`,
  sick: `
    họng rát quá
    chắc trúng thực rồi, bụng quặn
    sốt 38 độ rồi
    vấp cầu thang trẹo chân
    mũi nghẹt thở không nổi
    răng khôn hành cả đêm
    say nắng hay sao mà choáng quá
    dị ứng nổi mẩn đầy tay
    uống thuốc cảm ba ngày rồi mà vẫn ho
    tập gym hôm qua nay đi cầu thang không nổi
    bụng mình đau quá
    đầu mình đau như búa bổ
    mình bị đau họng
    mình buồn nôn quá
    đầu gối lại đau
    đau đầu quá
    lưng đau muốn chết
    trường gọi, con mình bị sốt
    dì mình gãy tay
    con gái mình bị cảm
    đau bụng
    đau lưng vì tập gym
    đi nha sĩ đau quá
    thuốc làm mình chóng mặt
    đứt tay rồi
    nhức đầu
    chắc mình sắp ốm
    bị cảm rồi
    đau chân quá`,
  others: `
    thằng em mình mới có bồ
    má mới biết xài zalo, gửi cả trăm sticker
    ông nội sáng nào cũng tập dưỡng sinh
    bạn cùng phòng mới nuôi con rắn
    vợ mình đang tập yoga trong phòng
    thằng cháu đòi làm youtuber
    ba mình uống thuốc đúng giờ hơn cả đồng hồ
    nhỏ em đang học lái xe
    đứa bạn bỏ phố về quê trồng rau
    chị hàng xóm mới sinh đôi
    sếp cũ vừa mở quán cà phê
    bác hai bán nhà lên đà lạt sống rồi
    mẹ mình mua rau toàn trả giá
    chồng mình ngày nào cũng uống 3 lít nước
    em trai mình bỏ netflix chuyển qua đọc sách
    chị mình mới chuyển nhà
    [sếp] bảo mình nên nghỉ
    đồng nghiệp mình nghỉ việc
    em gái mình lên sài gòn ở
    chú mình ngáy từ 6h sáng
    hàng xóm chơi trống
    mẹ gọi nói cả tiếng
    người yêu cũ nhắn tin
    hàng xóm mở tiệc
    ba mình sáng nào cũng gọi lúc 8h
    nha sĩ của mình về hưu
    dì mình cứ hỏi bao giờ cưới
    mẹ muốn mình học đàn violin
    anh trai mình muốn chạy marathon
    chú mình suốt ngày nói chuyện vườn tược
    hàng xóm mua cái tivi to đùng
    em gái mình nhuộm tóc xanh
    bạn cùng phòng học thổi kèn
    ba mình dạo này mê làm gốm
    anh đồng nghiệp sắp qua na uy sống
    chị họ mình mở podcast
    mẹ ngày nào cũng đọc tử vi cho mình
    anh rể chỉ nói chuyện bóng đá
    nhỏ bạn đang uống nước ép giảm cân
    người mới ở công ty ít nói lắm
    bà mình mới biết dùng emoji
    hồi đó ba mình rửa xe mỗi chủ nhật
    ngày xưa bà làm bánh mỗi thứ sáu`,
  okay: `
    đang làm đây
    haha ok
    haha đúng r
    ừa
    ok la
    chuẩn luôn
    dạ đúng rồi
    công nhận
    uh cũng đúng ha
    oke nha
    hihi chắc vậy
    haha đúng rồi
    thôi cũng được
    ừm
    bạn nói đúng
    ý hay
    được rồi được rồi
    haha ừ
    đúng thật
    chuẩn
    mình cũng vậy
    thật luôn
    ok hay đó
    haha có lý
    không cãi được
    haha đúng là mình
    nghe hợp lý
    vậy cũng được`,
  'cycle.end': `
    hôm nay sạch hẳn rồi, hết kỳ
    kỳ này xong hôm qua
    mình hết kinh rồi
    hết kinh từ hôm qua
    kỳ kinh kết thúc hôm chủ nhật
    hôm nay là ngày cuối kỳ kinh
    mình sạch kinh rồi
    hết tới tháng rồi
    mình hết hành kinh hôm thứ ba`,
};
