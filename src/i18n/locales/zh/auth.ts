export default {
  auth: {
    login: {
      title: 'Corvanta',
      email_placeholder: '邮箱',
      password_placeholder: '密码',
      login_button: '登录',
      error: {
        google_failed: 'Google 登录失败，请重试',
        apple_failed: 'Apple 登录失败，请重试',
      },
    },
    register: {
      subtitle: '加入 Corvanta，开启专注之旅',
      password_placeholder: '创建至少8位数的密码',
      error: {
        nickname_too_long: '昵称长度不能超过20个字符',
      },
    },
    social: {
      google: '使用 Google 登录',
      apple: '使用 Apple 登录',
    },
    email_code: {
      code_sent: '输入发送到 {{email}} 的 6 位验证码',
      code_placeholder: '6 位验证码',
      resend_in: '{{seconds}} 秒后可重新发送',
    },
  },
};
