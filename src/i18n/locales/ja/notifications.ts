export default {
  notifications: {
    permission_title: '権限許可',
    permission_message:
      'AIコーチからのスマートリマインダーを受け取るために、Corvantaの通知を許可してください。',
    timeout_message:
      'ネットワークリクエストがタイムアウトしました。ネットワーク接続を確認して再試行してください',
  },
};
