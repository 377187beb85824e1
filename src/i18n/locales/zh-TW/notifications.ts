/**
 * Supplies titles and messages for push setup problems, in the order they can arise: missing
 * project ID, token, permission, then saving the device. Separate messages tell failures to enable
 * from failures to disable.
 */
export default {
  notifications: {
    config_error: '配置錯誤',
    missing_project_id: '應用程式配置中缺少專案ID，請聯繫開發者。',
    dev_mode_title: '開發模式提醒',
    dev_mode_message: '目前使用開發模式的推送令牌，在生產環境中可能需要重新配置。',
    token_error_title: '獲取推送令牌失敗',
    token_error_message: '無法取得推送權杖，請稍後再試。',
    permission_title: '權限提醒',
    permission_message: '您需要允許 Corvanta 發送通知，才能接收來自 AI 教練的智慧提醒。',
    save_failed: '儲存失敗',
    save_failed_message: '無法儲存目前裝置，請稍後再試。',
    register_failed: '註冊失敗',
    register_failed_message: '無法開啟通知，請稍後再試。',
    operation_failed: '操作失敗',
    disable_failed_message: '無法關閉通知，請稍後再試。',
    timeout_message: '網路請求逾時，請檢查網路連接後重試',
  },
};
