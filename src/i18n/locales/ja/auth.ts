/**
 * Holds the Japanese text for signing in by password, by Google or by emailed code, and for
 * registering. Errors sit inside the flow they belong to, so a lookup needs the flow name as well
 * as the error name. A wrong code asks the user to check it and retry, whereas an expired code or
 * too many attempts asks for a new one. The 6-digit code, the 8-character password minimum and the
 * 20-character nickname maximum are literal text and must match the enforced rules.
 */
export default {
  auth: {
    login: {
      title: 'Corvanta',
      email_placeholder: 'メールアドレス',
      password_placeholder: 'パスワード',
      login_button: 'ログイン',
      loading: 'ログイン中...',
      forgot_password: 'パスワードをお忘れですか？',
      error: {
        network: 'ネットワークエラーです。接続を確認してもう一度お試しください',
        unknown: 'ログインできませんでした。しばらくしてからもう一度お試しください',
        user_not_found: 'このメールアドレスは登録されていません',
        invalid_password: 'パスワードが正しくありません',
        server_error: 'サーバーエラーです。しばらくしてからもう一度お試しください',
        fields_required: '必須項目をすべて入力してください',
        google_failed: 'Googleでログインできませんでした。もう一度お試しください',
      },
    },
    register: {
      subtitle: 'Corvantaに参加して、集中力の旅を始めましょう',
      password_placeholder: '8文字以上のパスワードを作成',
      error: {
        nickname_too_long: 'ニックネームは20文字以内で入力してください',
      },
    },
    social: {
      or: 'または',
      google: 'Googleでログイン',
    },
    email_code: {
      continue: '続ける',
      sending: '送信中...',
      code_title: 'メールを確認してください',
      code_sent: '{{email}} に送信した 6 桁のコードを入力してください',
      code_placeholder: '6 桁のコード',
      resend: 'コードを再送信',
      resend_in: '{{seconds}} 秒後に再送信できます',
      change_email: '別のメールアドレスを使う',
      use_password: 'パスワードでログイン',
      use_code: 'メールのコードでログイン',
      error: {
        invalid_email: '有効なメールアドレスを入力してください',
        send_failed: 'コードを送信できませんでした。1 分ほどしてからもう一度お試しください',
        invalid_code: 'コードが違うようです。確認してもう一度お試しください',
        expired: 'コードの有効期限が切れました。コードを再送信してください',
        too_many_attempts: '入力回数の上限に達しました。コードを再送信してください',
      },
    },
  },
};
