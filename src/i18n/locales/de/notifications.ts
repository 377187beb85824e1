export default {
  notifications: {
    permission_message:
      'Du musst Corvanta erlauben, Benachrichtigungen zu senden, um intelligente Erinnerungen vom KI-Coach zu erhalten.',
  },
};
