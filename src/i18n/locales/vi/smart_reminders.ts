/**
 * Explains reminder delivery per device in Vietnamese, from registration and switching on to
 * permission trouble. Three states are kept apart: enabled, disabled and not yet registered. The
 * Android hint covers a press on the enable button that gets no response and quotes that button's
 * label, "Bật", so the two must be reworded together. The iPhone hint also covers reminders that
 * fail to arrive. The in-chat note takes the names of the settings and devices screens as slots,
 * which lets its path follow the labels passed in. Platform names are keyed by ios, android and
 * web.
 */
export default {
  smart_reminders: {
    title: 'Quản lý thiết bị',
    description:
      'Tại đây bạn có thể thấy tất cả các thiết bị đã đăng ký. Khi nhắc nhở được gửi, nó sẽ được giao đến tất cả thiết bị đã bật, đảm bảo bạn không bao giờ bỏ lỡ nhắc nhở quan trọng.',
    add_device_hint:
      'Để thêm thiết bị mới, vui lòng đăng nhập vào Corvanta trên thiết bị đó và bật nhắc nhở.',
    android_permission_hint:
      'Nếu nhấn Bật không có phản hồi, vui lòng vào Cài đặt điện thoại → Ứng dụng → Corvanta và bật quyền thông báo theo cách thủ công.',
    footnote:
      'Nhắc nhở sẽ được gửi đến mọi thiết bị đang bật. Để thêm thiết bị, hãy đăng nhập Corvanta trên thiết bị đó và bật nhắc nhở.',
    ios_permission_hint:
      'Nếu không bật được hoặc không nhận được nhắc nhở, hãy mở Cài đặt iPhone → Corvanta → Thông báo và bật Cho phép thông báo.',
    this_device: 'Thiết Bị Này',
    no_devices: 'Chưa có thiết bị nào đăng ký',
    status_enabled: 'Nhắc nhở đã bật',
    status_disabled: 'Nhắc nhở đã tắt',
    status_not_registered: 'Nhắc nhở chưa bật',
    in_chat: 'Lời nhắc sẽ đến trong phần trò chuyện',
    in_chat_desc: 'Để điện thoại cũng đổ chuông, hãy bật lời nhắc trên máy đó: {{settings}} → {{devices}}.',
    enable: 'Bật',
    toggle_success: 'Đã cập nhật trạng thái nhắc nhở thiết bị',
    toggle_failed: 'Không thể cập nhật trạng thái thiết bị',
    tips_title: 'Mẹo',
    tip_1: 'Khi nhắc nhở được bật, huấn luyện viên AI sẽ chủ động nhắc bạn trước thời hạn nhiệm vụ',
    tip_2: 'Bạn có thể tắt nhắc nhở cho bất kỳ thiết bị nào mà không ảnh hưởng đến thiết bị khác',
    tip_3: 'Thiết bị đã tắt sẽ ngừng nhận nhắc nhở; bạn có thể bật lại bằng cách thêm lại',
    current_device: 'Thiết Bị Hiện Tại',
    current: 'Hiện Tại',
    all_devices: 'Tất Cả Thiết Bị',
    platforms: {
      ios: 'iPhone',
      android: 'Android',
      web: 'Trình Duyệt Web',
    },
  },
};
