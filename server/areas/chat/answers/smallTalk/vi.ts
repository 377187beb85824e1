import type { SmallTalk } from '.';

export const vi: SmallTalk = {
  crisis: [
    'Cảm ơn bạn đã nói với mình. Mình rất tiếc vì bạn đang đau đớn đến vậy. Lúc này bạn cần một người thật ở bên cạnh. Hãy gọi ngay số khẩn cấp hoặc đường dây hỗ trợ tâm lý, hoặc đến gặp một người bạn tin tưởng và kể điều bạn vừa nói với mình. Bây giờ bạn có an toàn không?',
  ],
  safe: [
    'Mình nhẹ lòng vì bạn đang an toàn. Dù vậy, hôm nay bạn hãy nói chuyện với ai đó nhé: một người bạn, bác sĩ hoặc đường dây hỗ trợ. Những lúc còn lại, mình ở đây.',
  ],
  unsafe: [
    'Hãy gọi ngay bây giờ, trước mọi việc khác: số khẩn cấp, hoặc một người có thể đến bên bạn trong vài phút. Không cần giải thích nhiều, chỉ cần nói “mình không an toàn”.',
  ],
  picture: [
    'Cảm ơn bạn vì bức ảnh! Mắt mình chưa đủ tốt để nhìn rõ. Trong ảnh có gì, và mình làm gì với nó đây?',
  ],
  greeting: [
    'Chào bạn! Vui được gặp bạn. Bạn đang nghĩ gì thế?',
    'Chào bạn! Mình cùng xem hôm nay có gì, hay chỉ trò chuyện thôi?',
  ],
  thanks: ['Không có gì, mình luôn ở đây.', 'Đừng khách sáo! Phần khó là do bạn tự làm mà.'],
  goodNight: ['Chúc ngủ ngon! Việc còn lại cứ để trong danh sách chờ nhé.'],
  abilities: [
    'Mình nhớ việc giúp bạn để đầu óc bạn được nghỉ. Cứ viết như khi nói:\n\n- “Thêm mua sữa ngày mai lúc 9 giờ”\n- “Hôm nay có việc gì?”\n- “Dời nha sĩ sang thứ sáu”\n- “Xong mua sữa”\n\nVà khi mọi thứ quá tải, mình chỉ trò chuyện thôi cũng được.',
  ],
  stuck: [
    'Bắt đầu là khó nhất, không phải do bạn lười đâu. Làm nó thật nhỏ nhé: động tác đầu tiên là gì? Chỉ thế thôi.',
  ],
  overwhelmed: [
    'Nhiều quá cho một cái đầu. Trút hết ra nhé: viết cho mình mỗi dòng một việc. Mình đưa vào danh sách, rồi chỉ chọn một việc thôi.',
  ],
  tired: [
    'Vậy hôm nay không cần cố quá. Uống nước, ăn chút gì đó, nghỉ mười phút. Việc nào có thể để đến mai?',
  ],
  sad: [
    'Mình rất tiếc vì bạn đang thấy nặng lòng. Không cần giải quyết ngay đâu. Bạn muốn kể chuyện gì đã xảy ra không?',
  ],
  question: [
    'Chuyện này mình không biết, và mình không muốn bịa ra. Mình thêm vào danh sách để bạn tìm hiểu sau nhé?',
  ],
  okay: ['Tốt quá. Mình xem gì tiếp nhé?'],
  no: ['Không sao. Nhớ ra gì thì cứ nói với mình.'],
  laugh: ['Haha, bạn cười là mình vui rồi!'],
  listening: [
    'Mình ở đây với bạn. Điều gì sẽ giúp mười phút tới nhẹ nhàng hơn một chút?',
    'Cảm ơn bạn đã kể. Mình cùng biến nó thành một bước nhỏ nhé, hay bạn chỉ muốn trò chuyện thôi?',
    'Nhiều thứ trong đầu quá nhỉ. Lúc này điều gì làm bạn bận tâm nhất?',
  ],
  buttons: ['Hôm nay có việc gì?', 'Bạn làm được gì?'],
};
