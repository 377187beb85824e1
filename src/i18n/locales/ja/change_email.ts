/**
 * Words the email change flow for two cases, told apart by the _unverified suffix. With a verified
 * current address, the user confirms there first and then verifies the new one. With an unverified
 * one, the change applies at once and a verification mail goes to the new address. Keep each
 * suffixed string describing the second case only.
 */
export default {
  change_email: {
    description_title: 'メールアドレスの変更',
    description: '変更をリクエストすると、まず現在のメールアドレスに確認メールが届き、続いて新しいメールアドレスに認証メールが届きます。',
    description_unverified: '現在のメールアドレスは未認証のため、新しいメールアドレスにそのまま変更できます。',
    new_email: '新しいメールアドレス',
    security_notice_title: 'セキュリティについて',
    security_notice:
      'セキュリティのため、メールアドレスの変更には二重認証が必要です：まず現在のメールアドレスで確認し、次に新しいメールアドレスを認証します。両方のメールアドレスにアクセスできることを確認してください。',
    security_notice_unverified: '変更すると、新しいメールアドレスに認証メールが届きます。受信できるアドレスか、ご確認ください。',
    success_title: 'リクエストを送信しました',
    success_title_unverified: '変更完了',
    success_message: '現在のメールアドレスに届いた確認リンクを開いてください。確認が済むと、新しいメールアドレスに認証メールが届きます。',
    success_message_unverified: 'メールアドレスを変更しました。新しいメールアドレスに届いた認証リンクを開いてください。',
    current_email: '現在のメールアドレス',
    error: {
      invalid_email: '有効なメールアドレスを入力してください',
      same_email: '現在と同じメールアドレスです。別のアドレスを入力してください',
      email_exists: 'このメールアドレスは別のアカウントで使われています',
      failed: 'メールアドレスを変更できませんでした。もう一度お試しください。',
    },
  },
};
