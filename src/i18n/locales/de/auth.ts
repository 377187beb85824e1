/**
 * German sign-in text covering the login screen, the Google button and the emailed code. The code
 * length of six is written into the sentence, while the address and the resend countdown come in
 * through tokens.
 */
export default {
  auth: {
    login: {
      title: 'Corvanta',
      forgot_password: 'Passwort vergessen?',
      error: {
        google_failed: 'Google-Login fehlgeschlagen, bitte erneut versuchen',
      },
    },
    social: {
      google: 'Mit Google fortfahren',
    },
    email_code: {
      code_title: 'Sieh in dein Postfach',
      code_sent: 'Gib den 6-stelligen Code ein, den wir an {{email}} geschickt haben',
      resend_in: 'Erneut senden in {{seconds}} s',
    },
  },
};
