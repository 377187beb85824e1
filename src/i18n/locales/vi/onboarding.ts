/**
 * Supplies the Vietnamese texts for the onboarding steps: sample tasks to break down, sample
 * fridge, subscription and habit entries, and a step counter. The sample days and prices are fixed
 * wording, not computed. Names in double braces are slots for run-time values: with current 2 and
 * total 5, the counter reads "Bước 2 trong 5".
 */
export default {
  onboarding: {
    step2: {
      pain_lifeos: "Tránh 'thuế ADHD'",
    },
    step3: {
      hint: 'Hãy thử nói cho tôi biết nhiệm vụ bạn muốn hoàn thành, như "họp lúc 3 giờ chiều ngày mai"',
      example_room: '🏠 Phòng tôi bừa bộn quá',
      example_email: '📧 Email mà tôi đã bỏ qua 3 ngày',
      example_trash: '🗑️ Đổ rác',
      example_report: '📄 Viết báo cáo tuần',
      example_trip: '✈️ Lên kế hoạch chuyến đi Nhật Bản',
      example_project: '🚀 Bắt đầu dự án phụ',
    },
    step3_result: {
      success_message: 'Đã chia nhỏ thành {{count}} bước có thể thực hiện',
    },
    step4: {
      fridge_item1: '🥛 Sữa - còn 3 ngày',
      fridge_item2: '🥚 Trứng - còn 5 ngày',
      fridge_item3: '🍎 Táo - còn 7 ngày',
      subscription_item1: 'Netflix - $15/tháng',
      subscription_item2: 'Spotify - $10/tháng',
      subscription_item3: 'ChatGPT - $20/tháng',
      habit_item1: '🏃 Chạy 3km',
      habit_item2: '📚 Đọc sách 20 phút',
      habit_item3: '🧘 Thiền',
    },
    step5: {
      cta_button: 'Vào Chế Độ Rudo',
    },
    progress: {
      step: 'Bước {{current}} trong {{total}}',
    },
  },
};
