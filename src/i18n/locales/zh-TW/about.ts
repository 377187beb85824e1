export default {
  about: {
    title: '關於 Corvanta',
    tagline: '專為 ADHD 和忙碌大腦設計的 AI 夥伴',
    version: {
      label: '版本 {{version}}',
    },
    mission: {
      title: '🎯 我們的使命',
    },
    features: {
      title: '✨ Corvanta AI 如何幫助你',
    },
    personal_note: {
      title: '💪 個人感言',
    },
    changelog: {
      title: '📝 更新日誌',
      load_failed: '載入失敗，請稍後重試',
    },
    contact: {
      title: '📧 聯絡我們',
      description:
        '我們非常重視使用者的回饋和建議。如果您有任何問題、建議或想要分享您的使用體驗，請隨時聯絡我們。',
      website_label: '官網：',
      email_label: '電子郵件：',
      website_copied: '官網地址已複製到剪貼板',
      email_copied: '電子郵件已複製到剪貼板',
      copy_failed: '複製失敗',
    },
  },
};
