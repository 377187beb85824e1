/**
 * Explains in Vietnamese what went wrong while turning push notifications on or off. The texts
 * follow the stages of setup: missing project ID, permission, obtaining a push token, saving the
 * device and registering. Most stages pair a title with a message, so both should be taken from
 * the same stage. `disable_failed_message` and `timeout_message` have no title of their own, and
 * `operation_failed` is a general heading without a message.
 */
export default {
  notifications: {
    config_error: 'Lỗi Cấu Hình',
    missing_project_id: 'ID dự án bị thiếu trong cấu hình ứng dụng, vui lòng liên hệ nhà phát triển.',
    dev_mode_title: 'Chế Độ Phát Triển',
    dev_mode_message:
      'Hiện đang sử dụng token push chế độ phát triển, có thể cần cấu hình lại trong môi trường sản xuất.',
    token_error_title: 'Không Thể Lấy Token Push',
    token_error_message: 'Không thể lấy mã thông báo đẩy. Vui lòng thử lại sau.',
    permission_title: 'Cần Quyền Truy Cập',
    permission_message:
      'Bạn cần cho phép Corvanta gửi thông báo để nhận nhắc nhở thông minh từ huấn luyện viên AI.',
    save_failed: 'Lưu Thất Bại',
    save_failed_message: 'Không thể lưu thiết bị này. Vui lòng thử lại sau.',
    register_failed: 'Đăng Ký Thất Bại',
    register_failed_message: 'Không thể bật thông báo. Vui lòng thử lại sau.',
    operation_failed: 'Thao Tác Thất Bại',
    disable_failed_message: 'Không thể tắt thông báo. Vui lòng thử lại sau.',
    timeout_message: 'Yêu cầu mạng hết giờ, vui lòng kiểm tra kết nối mạng và thử lại',
  },
};
