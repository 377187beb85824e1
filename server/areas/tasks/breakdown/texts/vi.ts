import type { StepTexts } from '../stepTextTypes';

export const vi: StepTexts = {
  steps: {
    any: [
      'Viết một câu: thế nào thì coi là xong',
      'Liệt kê các phần của việc này',
      'Lấy sẵn những gì cần cho phần đầu tiên',
      'Làm phần đầu tiên',
      'Xem còn lại gì và chọn phần tiếp theo',
    ],
    papers: [
      'Đặt mọi thứ liên quan lên bàn',
      'Đọc xem họ cần gì và đánh dấu những gì còn thiếu',
      'Điền hết những gì bạn đã biết',
      'Tìm giấy tờ và số liệu còn thiếu',
      'Xem lại một lần, gửi đi và giữ một bản sao',
    ],
    tidying: [
      'Lấy một cái túi và bỏ rác vào đó',
      'Chọn một góc và chỉ dọn trống góc đó',
      'Chia làm ba đống: giữ lại, để chỗ khác, bỏ đi',
      'Lau chỗ trống',
      'Chỉ xếp lại những thứ giữ lại',
    ],
    writing: [
      'Mở một trang trắng và viết một câu, dở cũng được',
      'Ghi ra ba ý quan trọng',
      'Viết từng ý ra mà không sửa gì',
      'Đọc lại và bỏ những gì không ai cần',
      'Thêm mở đầu và kết thúc rồi gửi đi',
    ],
    call: [
      'Tìm số điện thoại và đặt trước mặt',
      'Viết một câu về điều bạn muốn',
      'Chuẩn bị lịch và một cây bút',
      'Gọi. Nếu không ai nghe máy, chọn lúc gọi lại',
      'Ghi những gì đã hẹn vào lịch',
    ],
    study: [
      'Mở sách hoặc vở ra ở trang đầu tiên',
      'Đánh dấu phần đã biết và phần chưa biết',
      'Học một phần trong 25 phút',
      'Gấp sách lại và giải thích bằng lời của mình',
      'Ghi lại chỗ chưa rõ cho lần sau',
    ],
    shopping: [
      'Xem nhà còn gì và viết một danh sách ngắn',
      'Quyết định chi bao nhiêu',
      'Chọn một cửa hàng duy nhất để tìm',
      'Mua những gì có trong danh sách, chỉ vậy thôi',
      'Cất đồ vào chỗ và giữ hóa đơn',
    ],
    journey: [
      'Viết ra đi đâu, từ ngày nào đến ngày nào',
      'Kiểm tra vé, giấy tờ và chỗ ngủ',
      'Viết danh sách đồ mang theo',
      'Xếp trước những thứ không cần dùng nữa cho tới lúc đi',
      'Để chìa khóa, giấy tờ và sạc cạnh cửa',
    ],
    exercise: [
      'Mang giày và mặc đồ thoải mái',
      'Đổ đầy một chai nước',
      'Bắt đầu với năm phút nhẹ nhàng',
      'Tập phần chính, chậm hơn sức mình một chút',
      'Giãn cơ, uống nước và tự khen mình',
    ],
  },
  start: ['Hẹn giờ năm phút rồi bắt đầu', 'Khi chuông reo, dừng hay làm tiếp đều được tính'],
  tips: [
    'Bạn chỉ cần bắt đầu, không cần làm xong.',
    'Nếu bước đầu vẫn thấy lớn, hãy làm một nửa thôi.',
    'Làm dở cũng là một khởi đầu tốt. Hay hơn thì để sau.',
  ],
  done: 'Mình đã chia “{title}” thành {count} bước nhỏ.',
  hasSteps: 'Việc này đã có các bước rồi',
};
