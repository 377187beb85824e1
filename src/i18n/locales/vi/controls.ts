/**
 * Names small shared controls in Vietnamese, such as view switches, month navigation, time fields
 * and password visibility. `add` and `more` are both "Thêm", because that one word covers both
 * meanings, so the keys are not interchangeable for other languages. `no_password_hint` quotes the
 * "Quên Mật Khẩu?" label of the sign-in screen and has to follow any rewording of it.
 */
export default {
  controls: {
    add: 'Thêm',
    edit: 'Sửa',
    more: 'Thêm',
    show_list: 'Xem dạng danh sách',
    show_calendar: 'Xem dạng lịch',
    previous_month: 'Tháng trước',
    next_month: 'Tháng sau',
    hour: 'Giờ',
    minute: 'Phút',
    tips: 'Mẹo',
    show_password: 'Hiện mật khẩu',
    hide_password: 'Ẩn mật khẩu',
    no_password: 'Tài khoản này chưa có mật khẩu',
    no_password_hint: 'Đặt mật khẩu bằng “Quên Mật Khẩu?” trên màn hình đăng nhập',
  },
};
