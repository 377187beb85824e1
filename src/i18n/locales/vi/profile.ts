/**
 * Provides Vietnamese wording for the profile menu, account deletion, pinned apps and the wish
 * box. Durations have two forms, with and without hours: 2 and 5 give "2g 5ph". The six-app limit
 * and six-digit code are written into the sentences, so changing either rule means editing these
 * texts too.
 */
export default {
  profile: {
    menu_subscriptions: 'Theo Dõi Đăng Ký',
    menu_terminal: 'Terminal',
    menu_notifications: 'Quản lý thiết bị',
    menu_email_notifications: 'Quản lý thông báo',
    menu_about: 'Về Corvanta',
    join_days: 'Bạn đã ở cùng Corvanta được {{days}} ngày',
    time_hours_minutes: '{{hours}}g {{minutes}}ph',
    time_minutes: '{{minutes}}ph',
    account_edit: {
      email: 'Email',
    },
    account_info: {
      email_label: 'Email',
      delete_confirm_title: '⚠️ Xóa Tài Khoản Vĩnh Viễn',
      delete_code_message:
        'Chúng tôi đã gửi mã xác minh 6 chữ số đến email của bạn. Vui lòng nhập mã để xác nhận xóa tài khoản.',
      code_placeholder: 'Nhập mã 6 chữ số',
    },
    apps: {
      pinned_full: 'Lối tắt chứa tối đa 6 ứng dụng',
    },
    wish: {
      hint: 'Muốn thêm tính năng khác? Gửi điều ước tới đội ngũ Corvanta nhé!',
    },
  },
};
