/**
 * Asks in Vietnamese for push notifications, naming task and focus-session reminders.
 */
export default {
  push_banner: {
    message: 'Bật thông báo đẩy để được nhắc đúng lúc về nhiệm vụ và phiên tập trung',
  },
};
