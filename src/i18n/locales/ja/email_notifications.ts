/**
 * Describes the notification settings in two sections, in-app and email. The _push suffix
 * separates the channels: daily_report_push concerns chat and push delivery, daily_report the
 * email. Three topics exist in both forms, while habit_inactivity, product_update and blog_digest
 * have email wording only. The section descriptions promise that neither channel's settings affect
 * the other, and that the diary is still written when its in-app delivery is off.
 */
export default {
  email_notifications: {
    title: 'メール通知',
    description:
      'メール通知だけの設定です。アプリ内の通知には影響しません。習慣ごとのチェックインリマインダーのメールは、各習慣の設定で変更できます。メールの下部にあるリンクからも、ワンクリックで配信を停止できます。',
    toggle_failed: '設定の更新に失敗しました',
    hub_title: '通知の管理',
    in_app_description: 'チャットメッセージとプッシュ通知の設定です。オフにすると届かなくなります（日記はこれまでどおり作られます）。メール通知には影響しません。',
    section_in_app: 'アプリ内通知',
    section_email: 'メール通知',
    daily_report_push: {
      title: '毎日の日記',
      description: '日記をチャットに届け、プッシュ通知でお知らせします。',
    },
    subscription_report_push: {
      title: 'サブスクレポート',
      description: 'サブスクリプションの週間まとめをチャットに届け、プッシュ通知でお知らせします。',
    },
    renewal_reminder_push: {
      title: '更新リマインダー',
      description: '記録したサブスクリプションの更新前に、プッシュ通知でお知らせします。',
    },
    daily_report: {
      title: '毎日の日記メール',
      description: '毎日の日記をメールでお届けします。',
    },
    habit_inactivity: {
      title: '習慣の再開リマインダー',
      description: '習慣が1週間止まっているとき、やさしくお知らせします。',
    },
    subscription_report: {
      title: 'サブスクレポート',
      description: 'サブスクリプションと支出の週間まとめをお届けします。',
    },
    renewal_reminder: {
      title: '更新リマインダー',
      description: '記録したサブスクリプションの更新前に、メールでお知らせします。',
    },
    product_update: {
      title: '製品アップデート',
      description: 'Corvanta の新機能を不定期にお知らせします。',
    },
    blog_digest: {
      title: 'ブログのおすすめ記事',
      description: 'ADHD・集中・より良い暮らしに関する厳選記事です。',
    },
  },
};
