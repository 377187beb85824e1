export default {
  about: {
    title: 'Về Corvanta',
    tagline: 'Người bạn đồng hành AI dành riêng cho người có ADHD và những cái đầu luôn bận rộn',
    version: {
      label: 'Phiên bản {{version}}',
    },
    mission: {
      title: '🎯 Sứ Mệnh Của Chúng Tôi',
      description:
        'Corvanta là người bạn đồng hành AI dành cho người có ADHD và những cái đầu luôn bận rộn: bạn cứ trò chuyện, còn Corvanta giúp bạn sắp xếp công việc và tìm lại sự tập trung.\n\nChào bạn, mình là Robin, và mình có ADHD. Bao năm liền, mình mua sổ kế hoạch, viết được ba trang rồi bỏ quên chúng dưới một quyết tâm mới. Mình biết mình muốn làm gì; khó nhất là bắt đầu, và khó không kém là tha thứ cho bản thân khi chưa làm được.\n\nVì vậy mình đã làm ra người bạn đồng hành mà mình vẫn luôn thiếu: một người nhớ những gì mình nói, mỗi lần chỉ đưa một bước nhỏ và không bao giờ phán xét. Mong rằng bạn cũng thấy ấm áp như thế.',
    },
    features: {
      title: '✨ Corvanta AI Giúp Bạn Thế Nào',
      clear_mind:
        '• Nhẹ đầu hơn\nNghĩ đến gì cứ nói hoặc gõ ra, như nhắn tin cho một người bạn. Chỉ cần "Mai 10 giờ nhắc mình gọi nha sĩ" là đầu bạn lại thảnh thơi.',
      crush_procrastination:
        '• Hết trì hoãn\nCó những việc lớn đến mức không biết bắt đầu từ đâu. AI chia chúng thành các bước nhỏ, rõ ràng, và bạn chỉ cần nhìn vào bước kế tiếp.',
      find_flow:
        '• Vào guồng\nLàm việc theo kiểu "Kề vai sát cánh": một màn hình tập trung không xao nhãng, cùng AI cổ vũ bạn từ phút đầu đến phút cuối.',
      life_copilot:
        '• Trợ thủ cho đời thường\nCorvanta nhắc bạn trước lần trừ tiền tới của các gói đăng ký, còn tủ lạnh cho thấy món nào nên ăn trước. Bớt được hai thứ phải nhớ.',
      visualize_progress:
        '• Nhìn lại chặng đường\nBản đồ nhiệt và thống kê cho thấy những gì bạn thật sự đã làm, nhất là vào những ngày tưởng như chẳng làm được gì.',
    },
    personal_note: {
      title: '💪 Đôi Lời Tâm Sự',
      description:
        'Làm ra Corvanta đã thay đổi chính những ngày của mình trước tiên. Trước đây mỗi ngày mình chỉ làm việc tốt được chừng hai tiếng; nhờ những bước nhỏ và có người bên cạnh, giờ đã gần sáu tiếng.\n\nMình mong bạn cũng vậy: làm được nhiều hơn, bớt áy náy, và có những buổi tối thật sự là của mình.',
    },
    changelog: {
      title: '📝 Nhật Ký Thay Đổi',
      load_failed: 'Không tải được, bạn thử lại sau nhé',
    },
    contact: {
      title: '📧 Liên Hệ',
      description:
        'Chúng tôi rất muốn nghe góp ý, câu hỏi và đề xuất của bạn. Cứ viết cho chúng tôi bất cứ lúc nào; tin nào chúng tôi cũng đọc.',
      website_label: 'Trang web:',
      email_label: 'Email:',
      email: 'support@corvanta.example',
      website_copied: 'Đã sao chép địa chỉ trang web',
      email_copied: 'Đã sao chép email',
      copy_failed: 'Không sao chép được',
    },
  },
};
