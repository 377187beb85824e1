export default {
  email_notifications: {
    title: 'メール通知',
    hub_title: '通知の管理',
    section_in_app: 'アプリ内通知',
    section_email: 'メール通知',
    daily_report_push: {
      title: '毎日の日記',
    },
    subscription_report_push: {
      title: 'サブスクレポート',
    },
    renewal_reminder_push: {
      title: '更新リマインダー',
    },
    daily_report: {
      title: '毎日の日記メール',
    },
    habit_inactivity: {
      title: '習慣の再開リマインダー',
      description: '習慣が1週間止まっているとき、やさしくお知らせします。',
    },
    subscription_report: {
      title: 'サブスクレポート',
    },
    renewal_reminder: {
      title: '更新リマインダー',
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
