/**
 * Warns in Vietnamese that device and saved time zones differ, offering an update or a delay.
 * Success names the new zone; failure asks for a retry.
 */
export default {
  timezone_reminder: {
    title: '⏰ Phát Hiện Múi Giờ Không Khớp',
    device_timezone: 'Múi Giờ Thiết Bị',
    current_setting: 'Cài Đặt Hiện Tại',
    update_timezone: 'Cập Nhật Múi Giờ',
    dismiss: 'Để Sau',
    update_success: 'Múi Giờ Đã Cập Nhật',
    timezone_updated: 'Múi giờ của bạn đã được cập nhật thành {{timezone}}',
    update_failed: 'Cập Nhật Thất Bại',
    update_failed_desc: 'Không thể cập nhật cài đặt múi giờ, vui lòng thử lại',
  },
};
