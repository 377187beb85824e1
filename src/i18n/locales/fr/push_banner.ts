/**
 * Holds the French banner text that invites the user to turn on notifications.
 */
export default {
  push_banner: {
    message: 'Activez les notifications pour recevoir vos rappels de tâches et de sessions de concentration',
  },
};
