/**
 * Explains in Vietnamese the setting that moves the start of a day, and reports whether saving it
 * worked. The preview uses `startTime` twice because a day ends at the same clock time it began:
 * with 03:00 it says the day starts at 03:00 and ends at 03:00 the next day. The description's 3
 * a.m. is a fixed example and does not follow the chosen value. The use cases tell users that task
 * filters, daily reports and habit cycles all share this boundary.
 */
export default {
  day_start: {
    title: 'Thời Gian Bắt Đầu Ngày',
    what_is_this: 'Điều này là gì?',
    description:
      'Tùy chỉnh khi "ngày" của bạn bắt đầu. Đối với người thức khuya, bạn có thể đặt 3 giờ sáng là đầu ngày mới, để từ 3 giờ sáng hôm nay đến 3 giờ sáng ngày mai được tính là cùng một ngày khi lọc nhiệm vụ và báo cáo hàng ngày.',
    select_time: 'Chọn khi ngày mới của bạn bắt đầu',
    current_setting: 'Cài Đặt Hiện Tại',
    preview_text: 'Ngày mới sẽ bắt đầu lúc {{startTime}} và kết thúc lúc {{startTime}} ngày hôm sau',
    use_cases_title: 'Trường Hợp Sử Dụng',
    use_case_1: 'Lọc nhiệm vụ: Khi xem "Nhiệm Vụ Hôm Nay", sẽ dựa trên giờ bắt đầu đã đặt của bạn',
    use_case_2: 'Báo cáo hàng ngày: Tóm tắt hàng ngày sẽ đếm tất cả nhiệm vụ từ giờ bắt đầu của bạn',
    use_case_3: 'Theo dõi thói quen: Chu kỳ "hàng ngày" của thói quen cũng sẽ theo cài đặt giờ bắt đầu này',
    save_success: 'Cài Đặt Đã Cập Nhật',
    save_success_desc: 'Giờ bắt đầu ngày đã được cập nhật thành {{time}}',
    save_failed: 'Cập Nhật Thất Bại',
    save_failed_desc: 'Không thể lưu cài đặt giờ bắt đầu ngày. Vui lòng thử lại sau',
  },
};
