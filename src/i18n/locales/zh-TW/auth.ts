export default {
  auth: {
    login: {
      title: 'Corvanta',
      email_placeholder: '電子郵件',
      password_placeholder: '密碼',
      login_button: '登入',
      error: {
        google_failed: 'Google 登入失敗，請重試',
        apple_failed: 'Apple 登入失敗，請重試',
      },
    },
    register: {
      subtitle: '加入 Corvanta，開啟專注之旅',
      password_placeholder: '建立至少8位數的密碼',
      error: {
        nickname_too_long: '暱稱長度不能超過20個字符',
      },
    },
    social: {
      google: '使用 Google 登入',
      apple: '使用 Apple 登入',
    },
    email_code: {
      code_sent: '輸入寄到 {{email}} 的 6 位數驗證碼',
      code_placeholder: '6 位數驗證碼',
      resend_in: '{{seconds}} 秒後可重新傳送',
    },
  },
};
