/**
 * Covers Simplified Chinese sign-in by password, social account or emailed code, plus
 * registration. Two error groups keep password failures apart from code failures, where expiry and
 * too many attempts both tell the user to request a new code. Six digits are stated in code_sent
 * and code_placeholder alike, so they must change together. The email slot shows where the code
 * went, and seconds 45 makes resend_in read 45 秒后可重新发送.
 */
export default {
  auth: {
    login: {
      title: 'Corvanta',
      email_placeholder: '邮箱',
      password_placeholder: '密码',
      login_button: '登录',
      forgot_password: '忘记密码？',
      error: {
        network: '网络错误，请检查连接后重试',
        unknown: '登录失败，请稍后重试',
        user_not_found: '该邮箱尚未注册',
        invalid_password: '密码不正确',
        server_error: '服务器出错了，请稍后重试',
        fields_required: '请填写所有必填项',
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
      or: '或',
      google: '使用 Google 登录',
      apple: '使用 Apple 登录',
    },
    email_code: {
      continue: '继续',
      sending: '发送中...',
      code_title: '请查收邮件',
      code_sent: '输入发送到 {{email}} 的 6 位验证码',
      code_placeholder: '6 位验证码',
      resend: '重新发送验证码',
      resend_in: '{{seconds}} 秒后可重新发送',
      change_email: '换一个邮箱',
      use_password: '使用密码登录',
      use_code: '使用邮箱验证码登录',
      error: {
        invalid_email: '请输入有效的邮箱地址',
        send_failed: '验证码没有发出去，请一分钟后再试',
        invalid_code: '验证码不对，请核对后重试',
        expired: '验证码已过期，请重新获取',
        too_many_attempts: '尝试次数过多，请重新获取验证码',
      },
    },
  },
};
