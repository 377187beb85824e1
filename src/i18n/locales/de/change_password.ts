export default {
  change_password: {
    description_title: 'Passwortsicherheit',
    description:
      'Um dein Konto zu schützen, empfehlen wir, dein Passwort regelmäßig zu ändern. Dein neues Passwort muss mindestens 8 Zeichen haben.',
    requirement_length: 'Mindestens 8 Zeichen',
    error: {
      too_short: 'Passwort muss mindestens 8 Zeichen haben',
    },
  },
};
