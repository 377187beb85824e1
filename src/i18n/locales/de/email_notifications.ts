export default {
  email_notifications: {
    title: 'E-Mail-Benachrichtigungen',
    hub_title: 'Benachrichtigungen',
    section_in_app: 'In-App-Benachrichtigungen',
    habit_inactivity: {
      description: 'Ein sanfter Anstoß, wenn deine Gewohnheiten eine Woche ruhen.',
    },
    product_update: {
      description: 'Gelegentliche E-Mails zu neuen Corvanta-Funktionen.',
    },
  },
};
