/**
 * Words the timezone mismatch prompt; timezone_updated inserts the new zone's name after a
 * successful update.
 */
export default {
  timezone_reminder: {
    title: '⏰ 檢測到時區不匹配',
    device_timezone: '裝置時區',
    current_setting: '目前設定',
    update_timezone: '更新時區',
    dismiss: '稍後再說',
    update_success: '時區更新成功',
    timezone_updated: '您的時區已更新為 {{timezone}}',
    update_failed: '更新失敗',
    update_failed_desc: '無法更新時區設定，請重試',
  },
};
