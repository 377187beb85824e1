/**
 * Labels the password change form, its requirement list, errors and strength levels. The minimum
 * of 8 characters is written into description, new_password_placeholder, requirement_length and
 * error.too_short, so a new limit means editing the four together. The bounds are inclusive: 8 and
 * 128 characters both fit the wording.
 */
export default {
  change_password: {
    description_title: 'パスワードのセキュリティ',
    description: 'アカウントを守るため、定期的なパスワードの変更をおすすめします。新しいパスワードは8文字以上にしてください。',
    current_password_placeholder: '現在のパスワードを入力',
    new_password_placeholder: '新しいパスワードを入力（8文字以上）',
    confirm_password: '新しいパスワード（確認）',
    confirm_password_placeholder: '新しいパスワードをもう一度入力',
    requirements_title: 'パスワードの条件',
    requirement_length: '8文字以上',
    requirement_longest: '128文字以内',
    requirement_match: 'パスワードが一致している',
    success: 'パスワードを変更しました',
    current_password: '現在のパスワード',
    new_password: '新しいパスワード',
    error: {
      mismatch: 'パスワードが一致しません',
      too_short: 'パスワードは8文字以上必要です',
      wrong_current: '現在のパスワードが正しくありません',
      failed: 'パスワードを変更できませんでした。もう一度お試しください。',
    },
    strength: {
      weak: '弱い',
      medium: '普通',
      strong: '強い',
    },
  },
};
