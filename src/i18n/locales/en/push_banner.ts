/**
 * Gives the single sentence of a banner that invites users to enable push.
 */
export default {
  push_banner: {
    message: 'Enable push notifications to get timely reminders for tasks and focus sessions',
  },
};
