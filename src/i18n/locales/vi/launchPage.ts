/**
 * Describes in Vietnamese the choice of start page and the shake gesture that opens the minimal
 * mode. Users are told that a new start page applies from the next launch and syncs across
 * devices. Sensitivity runs opposite to force: high reacts to a light shake, low needs a strong
 * one. Each level also has a `_short` form for tight spaces, such as "TB" for "Trung bình". The
 * high label names itself as the default, so it must change if the default does.
 */
export default {
  launchPage: {
    title: 'Trang khởi động',
    description:
      'Chọn trang sẽ mở khi bạn khởi động ứng dụng. Thay đổi sẽ có hiệu lực vào lần mở ứng dụng tiếp theo và được đồng bộ trên tất cả các thiết bị của bạn.',
    home: 'Chế độ tối giản',
    chat: 'Trò chuyện',
    tasks: 'Nhiệm vụ',
    focus: 'Tập trung',
    save_success: 'Đã cập nhật trang khởi động',
    save_success_desc: 'Có hiệu lực vào lần mở ứng dụng tiếp theo.',
    shake_sensitivity_title: 'Lắc để mở Chế độ tối giản',
    shake_sensitivity_description:
      'Lắc điện thoại ở bất kỳ đâu trong ứng dụng để mở Chế độ tối giản. Chọn độ nhạy hoặc tắt cử chỉ.',
    shake_sensitivity_off: 'Tắt',
    shake_sensitivity_high: 'Cao (mặc định, lắc nhẹ)',
    shake_sensitivity_medium: 'Trung bình',
    shake_sensitivity_low: 'Thấp (lắc mạnh)',
    shake_sensitivity_off_short: 'Tắt',
    shake_sensitivity_low_short: 'Thấp',
    shake_sensitivity_medium_short: 'TB',
    shake_sensitivity_high_short: 'Cao',
  },
};
