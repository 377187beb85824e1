export default {
  change_password: {
    new_password_placeholder: '新しいパスワードを入力（8文字以上）',
    requirement_length: '8文字以上',
    error: {
      too_short: 'パスワードは8文字以上必要です',
    },
    strength: {
      weak: '弱い',
      medium: '普通',
      strong: '強い',
    },
  },
};
