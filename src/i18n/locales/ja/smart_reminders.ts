/**
 * Explains how reminder devices are added and how to unblock notifications. The Android and iOS
 * hints name different settings paths, so they are not interchangeable. footnote adds that
 * reminders reach each device that has them switched on.
 */
export default {
  smart_reminders: {
    title: 'デバイス管理',
    add_device_hint:
      '新しいデバイスを追加するには、そのデバイスでCorvantaにログインし、リマインダーを有効にしてください。',
    android_permission_hint:
      '「有効にする」をタップしても反応しない場合は、端末の設定 → アプリ → Corvanta から通知権限を手動で有効にしてください。',
    footnote:
      'リマインダーはオンになっているすべての端末に届きます。端末を追加するには、その端末で Corvanta にログインしてリマインダーをオンにしてください。',
    ios_permission_hint:
      'オンにできない、または通知が届かない場合は、iPhone の設定 → Corvanta → 通知 で「通知を許可」をオンにしてください。',
    status_not_registered: 'リマインダー未設定',
    platforms: {
      web: 'ウェブブラウザ',
    },
  },
};
