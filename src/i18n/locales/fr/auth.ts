export default {
  auth: {
    login: {
      title: 'Corvanta',
    },
    email_code: {
      code_sent: 'Saisis le code à 6 chiffres envoyé à {{email}}',
      resend_in: 'Renvoyer dans {{seconds}} s',
    },
  },
};
