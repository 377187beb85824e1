export default {
  notifications: {
    config_error: '配置错误',
    missing_project_id: '应用配置中缺少项目ID，请联系开发者。',
    dev_mode_title: '开发模式提醒',
    dev_mode_message: '当前使用开发模式的推送令牌，在生产环境中可能需要重新配置。',
    token_error_title: '获取推送令牌失败',
    token_error_message: '无法获取推送令牌，请稍后重试。',
    permission_title: '权限提醒',
    permission_message: '您需要允许 Corvanta 发送通知，才能接收来自 AI 教练的智能提醒。',
    save_failed: '保存失败',
    save_failed_message: '无法保存当前设备，请稍后重试。',
    register_failed: '注册失败',
    register_failed_message: '无法开启通知，请稍后重试。',
    operation_failed: '操作失败',
    disable_failed_message: '无法关闭通知，请稍后重试。',
    timeout_message: '网络请求超时，请检查网络连接后重试',
  },
};
