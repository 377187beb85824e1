/**
 * Invites Taiwan users to enable push so reminders arrive on time.
 */
export default {
  push_banner: {
    message: '開啟推播通知，任務和專注的提醒就能準時送到',
  },
};
