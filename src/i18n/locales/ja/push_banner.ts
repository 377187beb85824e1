/**
 * Supplies the one-line Japanese prompt for turning on push notifications.
 */
export default {
  push_banner: {
    message: 'プッシュ通知を有効にすると、タスクや集中セッションのリマインダーがちょうどいいタイミングで届きます',
  },
};
