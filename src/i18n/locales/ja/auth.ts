export default {
  auth: {
    login: {
      title: 'Corvanta',
      loading: 'ログイン中...',
      forgot_password: 'パスワードをお忘れですか？',
    },
    register: {
      subtitle: 'Corvantaに参加して、集中力の旅を始めましょう',
      password_placeholder: '8文字以上のパスワードを作成',
      error: {
        nickname_too_long: 'ニックネームは20文字以内で入力してください',
      },
    },
    social: {
      google: 'Googleでログイン',
    },
    email_code: {
      code_sent: '{{email}} に送信した 6 桁のコードを入力してください',
      code_placeholder: '6 桁のコード',
      resend_in: '{{seconds}} 秒後に再送信できます',
    },
  },
};
