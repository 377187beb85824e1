/**
 * Holds the German banner text that invites users to turn on push notifications.
 */
export default {
  push_banner: {
    message:
      'Aktiviere Push-Benachrichtigungen, dann erinnern wir dich rechtzeitig an Aufgaben und Fokus-Sessions',
  },
};
