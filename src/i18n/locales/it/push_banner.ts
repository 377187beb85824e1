/**
 * Holds the one-line Italian prompt to enable task and focus reminders.
 */
export default {
  push_banner: {
    message: 'Attiva le notifiche per ricevere promemoria sulle attività e le sessioni di concentrazione',
  },
};
