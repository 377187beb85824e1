/**
 * Words the prompt shown when the device's time zone differs from the saved setting, and the
 * outcome of updating it. The dismiss label means later rather than refusal.
 */
export default {
  timezone_reminder: {
    title: '⏰ タイムゾーンの不一致を検出',
    device_timezone: 'デバイスのタイムゾーン',
    current_setting: '現在の設定',
    update_timezone: 'タイムゾーンを更新',
    dismiss: '後で',
    update_success: 'タイムゾーンを更新しました',
    timezone_updated: 'タイムゾーンが {{timezone}} に更新されました',
    update_failed: '更新に失敗しました',
    update_failed_desc: 'タイムゾーン設定を更新できませんでした。再試行してください',
  },
};
