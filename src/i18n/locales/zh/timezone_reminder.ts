export default {
  timezone_reminder: {
    title: '⏰ 检测到时区不匹配',
    device_timezone: '设备时区',
    current_setting: '当前设置',
    update_timezone: '更新时区',
    dismiss: '稍后再说',
    update_success: '时区更新成功',
    timezone_updated: '您的时区已更新为 {{timezone}}',
    update_failed: '更新失败',
    update_failed_desc: '无法更新时区设置，请重试',
  },
};
