/**
 * Provides the profile screen's menu entries, usage figures and small panels. menu_notifications
 * matches the title under smart_reminders, and menu_email_notifications matches hub_title under
 * email_notifications, so rename each pair together. The shortcut limit of 6 and the 6-digit code
 * length are written into the text.
 */
export default {
  profile: {
    title: 'マイプロフィール',
    menu_routine: '一日のスケジュール',
    menu_notifications: 'デバイス管理',
    menu_email_notifications: '通知の管理',
    menu_about: 'Corvantaについて',
    join_days: 'Corvantaを {{days}} 日間使用しています',
    time_hours_minutes: '{{hours}}時間{{minutes}}分',
    time_minutes: '{{minutes}}分',
    heatmap: {
      title: 'タスクの足あと',
      less: '少ない',
      more: '多い',
    },
    github: {
      title: 'GitHub コントリビューション',
    },
    account_info: {
      delete_code_message:
        'メールアドレスに6桁の確認コードを送信しました。アカウント削除を確定するには、コードを入力してください。',
      code_placeholder: '6桁のコードを入力',
    },
    apps: {
      title: 'ミニアプリ',
      pinned_full: 'ショートカットは最大 6 個です',
    },
    wish: {
      hint: 'ほかの機能がほしい？Corvanta 開発チームにリクエストしよう！',
    },
  },
};
