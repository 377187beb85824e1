export default {
  about: {
    title: '关于 Corvanta',
    tagline: '专为 ADHD 和忙碌大脑设计的 AI 伙伴',
    version: {
      label: '版本 {{version}}',
    },
    mission: {
      title: '🎯 我们的使命',
    },
    features: {
      title: '✨ Corvanta AI 如何帮助你',
    },
    personal_note: {
      title: '💪 个人感言',
    },
    changelog: {
      title: '📝 更新日志',
      load_failed: '加载失败，请稍后重试',
    },
    contact: {
      title: '📧 联系我们',
      description:
        '我们非常重视用户的反馈和建议。如果您有任何问题、建议或想要分享您的使用体验，请随时联系我们。',
      website_label: '官网：',
      email_label: '邮箱：',
      website_copied: '官网地址已复制到剪贴板',
      email_copied: '邮箱地址已复制到剪贴板',
      copy_failed: '复制失败',
    },
  },
};
