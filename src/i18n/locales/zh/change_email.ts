/**
 * Words an email change in Simplified Chinese for verified and unverified addresses. The suffix
 * _unverified selects text for an immediate change, whereas the plain keys say the request was
 * sent and still awaits confirmation from the current mailbox.
 */
export default {
  change_email: {
    description_title: '修改邮箱地址',
    description: '修改邮箱后，我们会先向您的当前邮箱发送确认邮件，确认后再向新邮箱发送验证邮件。',
    description_unverified: '您当前的邮箱尚未验证，可以直接修改为新的邮箱地址。',
    new_email: '新邮箱地址',
    security_notice_title: '安全提示',
    security_notice:
      '为了账户安全，修改邮箱需要双重验证：先通过当前邮箱确认，再验证新邮箱。请确保您能够访问两个邮箱。',
    security_notice_unverified: '修改后，我们会向新邮箱发送验证邮件，请确保您能够访问新邮箱。',
    success_title: '请求已发送',
    success_title_unverified: '修改成功',
    success_message: '请查收您当前邮箱中的确认邮件，点击确认后将向新邮箱发送验证邮件。',
    success_message_unverified: '邮箱已更新，请查收新邮箱中的验证邮件。',
    current_email: '当前邮箱',
    error: {
      invalid_email: '请输入有效的邮箱地址',
      same_email: '新邮箱不能与当前邮箱相同',
      email_exists: '该邮箱已被其他账户使用',
      failed: '修改邮箱失败，请稍后重试',
    },
  },
};
