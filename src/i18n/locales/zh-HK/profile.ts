/**
 * Words the profile menu, account deletion and wish box. Hours 2 and minutes 5 give "2小時5分鐘"; a
 * separate form omits the hours. The limit of six pinned apps and the six-digit code are plain
 * text, so they must follow any change of those rules.
 */
export default {
  profile: {
    title: '我的',
    menu_language: '語言 (Language)',
    menu_notifications: '裝置管理',
    menu_email_notifications: '通知管理',
    menu_about: '關於 Corvanta',
    join_days: '您已加入 Corvanta {{days}} 天',
    time_hours_minutes: '{{hours}}小時{{minutes}}分鐘',
    time_minutes: '{{minutes}}分鐘',
    github: {
      title: 'GitHub 貢獻',
    },
    account_info: {
      delete_confirm_title: '⚠️ 永久刪除帳戶',
      delete_code_message: '我們已向您的郵箱發送了一個6位數驗證碼，請輸入驗證碼以確認刪除帳戶。',
      code_placeholder: '請輸入6位驗證碼',
    },
    apps: {
      pinned_full: '快捷區最多放 6 個',
    },
    wish: {
      hint: '想要其他功能？來向 Corvanta 開發團隊許願吧！',
      content_placeholder: '想要甚麼功能？說說看',
      add_image: '加入圖片',
      send: '傳送',
      send_failed: '傳送失敗，請重試',
    },
  },
};
