/**
 * Words the Simplified Chinese password form. Its checklist covers minimum length, maximum length
 * and matching entries, while error has messages for too short and mismatch but none for too long.
 * The figure 8 recurs in four strings and must stay consistent.
 */
export default {
  change_password: {
    description_title: '密码安全',
    description: '为了保护您的账户安全，建议定期修改密码。新密码需要至少8个字符。',
    current_password_placeholder: '请输入当前密码',
    new_password_placeholder: '请输入新密码（至少8位）',
    confirm_password: '确认新密码',
    confirm_password_placeholder: '请再次输入新密码',
    requirements_title: '密码要求',
    requirement_length: '密码长度至少8个字符',
    requirement_longest: '密码长度最多128个字符',
    requirement_match: '两次输入的密码一致',
    success: '密码修改成功',
    current_password: '当前密码',
    new_password: '新密码',
    error: {
      mismatch: '两次输入的密码不一致',
      too_short: '密码长度至少需要8个字符',
      wrong_current: '当前密码不正确',
      failed: '密码修改失败，请稍后重试',
    },
    strength: {
      weak: '弱',
      medium: '中',
      strong: '强',
    },
  },
};
