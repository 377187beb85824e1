/**
 * Words the password change form, its rules and its errors. The minimum of 8 characters is
 * repeated in description, new_password_placeholder, requirement_length and error.too_short, so a
 * new limit means editing four strings; the maximum of 128 appears only in requirement_longest.
 */
export default {
  change_password: {
    description_title: '密碼安全',
    description: '為了保護您的帳戶安全，建議定期修改密碼。新密碼需要至少8個字元。',
    current_password_placeholder: '請輸入目前密碼',
    new_password_placeholder: '請輸入新密碼（至少8位）',
    confirm_password: '確認新密碼',
    confirm_password_placeholder: '請再次輸入新密碼',
    requirements_title: '密碼要求',
    requirement_length: '密碼長度至少8個字元',
    requirement_longest: '密碼長度最多128個字元',
    requirement_match: '兩次輸入的密碼一致',
    success: '密碼修改成功',
    current_password: '目前密碼',
    new_password: '新密碼',
    error: {
      mismatch: '兩次輸入的密碼不一致',
      too_short: '密碼長度至少需要8個字元',
      wrong_current: '目前密碼不正確',
      failed: '密碼修改失敗，請稍後重試',
    },
    strength: {
      weak: '弱',
      medium: '中',
      strong: '強',
    },
  },
};
