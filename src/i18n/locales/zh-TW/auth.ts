/**
 * Covers sign-in text for Taiwan: password login, registration, social login and one-time email
 * codes. Password and code errors sit in separate error groups, so a wrong password and a wrong
 * code get different advice. The six-digit length is written into both code_sent and
 * code_placeholder, and a change of code length has to touch both. resend_in counts down through
 * its slot: seconds 30 gives 30 秒後可重新傳送.
 */
export default {
  auth: {
    login: {
      title: 'Corvanta',
      email_placeholder: '電子郵件',
      password_placeholder: '密碼',
      login_button: '登入',
      forgot_password: '忘記密碼？',
      error: {
        network: '網路錯誤，請檢查連線後重試',
        unknown: '登入失敗，請稍後再試',
        user_not_found: '這個郵箱尚未註冊',
        invalid_password: '密碼不正確',
        server_error: '伺服器出錯了，請稍後再試',
        fields_required: '請填寫所有必填欄位',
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
      or: '或',
      google: '使用 Google 登入',
      apple: '使用 Apple 登入',
    },
    email_code: {
      continue: '繼續',
      sending: '傳送中...',
      code_title: '請查看電子郵件',
      code_sent: '輸入寄到 {{email}} 的 6 位數驗證碼',
      code_placeholder: '6 位數驗證碼',
      resend: '重新傳送驗證碼',
      resend_in: '{{seconds}} 秒後可重新傳送',
      change_email: '換一個電子郵件',
      use_password: '使用密碼登入',
      use_code: '使用電子郵件驗證碼登入',
      error: {
        invalid_email: '請輸入有效的電子郵件',
        send_failed: '驗證碼沒有寄出，請一分鐘後再試',
        invalid_code: '驗證碼不對，請確認後再試一次',
        expired: '驗證碼已過期，請重新取得',
        too_many_attempts: '嘗試次數過多，請重新取得驗證碼',
      },
    },
  },
};
