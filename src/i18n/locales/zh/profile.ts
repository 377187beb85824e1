export default {
  profile: {
    title: '我的',
    menu_language: '语言 (Language)',
    menu_notifications: '设备管理',
    menu_email_notifications: '通知管理',
    menu_about: '关于 Corvanta',
    join_days: '您已加入 Corvanta {{days}} 天',
    time_hours_minutes: '{{hours}}小时{{minutes}}分钟',
    time_minutes: '{{minutes}}分钟',
    github: {
      title: 'GitHub 贡献',
    },
    account_info: {
      delete_confirm_title: '⚠️ 永久删除账户',
      delete_code_message: '我们已向您的邮箱发送了一个6位数验证码，请输入验证码以确认删除账户。',
      code_placeholder: '请输入6位验证码',
    },
    apps: {
      pinned_full: '快捷区最多放 6 个',
    },
    wish: {
      hint: '想要其他功能？来向 Corvanta 开发团队许愿吧！',
    },
  },
};
