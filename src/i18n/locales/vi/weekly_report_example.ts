/**
 * Fills a sample weekly report in Vietnamese with fixed texts and no slots, so it can be shown
 * without user data. The parts tell one story and should be edited together: the proposal written
 * among the top tasks is sent next week, and the second day's longest session fits the highlight
 * about peak focus time. The insight about returning after a slow day likewise follows the
 * low-energy third day. Numbered keys are separate entries rather than a list, so adding one here
 * does not by itself display it.
 */
export default {
  weekly_report_example: {
    days: {
      mon: 'Thứ Hai',
      tue: 'Thứ Ba',
      wed: 'Thứ Tư',
      weekend: 'Cuối Tuần',
    },
    summary: {
      greeting: 'Tóm tắt tuần đã sẵn sàng',
      what_happened: 'Báo cáo tuần của bạn đang được chuẩn bị. Tạo báo cáo mới để xem phân tích đầy đủ.',
      data_insight: 'Phân tích sẽ hiện ra khi báo cáo được tạo xong.',
      highlight_1: 'Thời gian tập trung lên mức cao nhất trong tuần',
      highlight_2: 'Nếp sinh hoạt đều đặn, ngày qua ngày',
    },
    projects: {
      main: 'Dự án chính',
      learning: 'Kế hoạch học tập',
    },
    daily: {
      day_1: 'Khởi đầu tốt: xong hai nhiệm vụ trước khi tuần bắt đầu bận.',
      day_2: 'Một ngày tập trung sâu, với phiên dài nhất trong tuần.',
      day_3: 'Năng lượng thấp hơn, vậy mà những việc quan trọng vẫn tiến lên.',
    },
    insights: {
      pattern_title: 'Buổi sáng hợp với bạn',
      pattern_content: 'Phần lớn việc cần tập trung, bạn đã làm xong trước buổi trưa.',
      strength_title: 'Bạn luôn quay lại',
      strength_content: 'Sau một ngày chậm, ngay sáng hôm sau bạn đã bắt nhịp trở lại.',
    },
    data_insights: {
      top_task_1: 'Viết bản đề xuất',
      top_task_2: 'Xem lại thiết kế',
      top_task_3: 'Học xong bài ba',
    },
    next_week: {
      summary:
        'Tuần sau có hai việc ưu tiên, xung quanh vẫn thoáng. Hãy chừa cho mình chút thời gian để thở giữa những khối việc lớn.',
      task_1: 'Gửi bản đề xuất',
      task_2: 'Chuẩn bị bản demo',
      task_3: 'Đi dạo một vòng thật dài',
      suggestion_1: 'Đặt việc khó nhất vào giờ đầu tiên của buổi sáng.',
      suggestion_2: 'Để trống một buổi chiều cho những việc bất ngờ.',
      reminder: 'Từng bước một thôi. Bạn đang làm tốt lắm.',
    },
  },
};
