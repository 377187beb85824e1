export default {
  change_email: {
    security_notice:
      'セキュリティのため、メールアドレスの変更には二重認証が必要です：まず現在のメールアドレスで確認し、次に新しいメールアドレスを認証します。両方のメールアドレスにアクセスできることを確認してください。',
    success_title_unverified: '変更完了',
  },
};
