export default {
  auth: {
    login: {
      title: 'Corvanta',
      email_placeholder: 'Email',
      password_placeholder: 'Password',
      login_button: 'Accedi',
      loading: 'Accesso in corso...',
      forgot_password: 'Password dimenticata?',
      footer_text: 'Non hai un account?',
      footer_link: 'Registrati',
      error: {
        network: 'Errore di rete, controlla la connessione e riprova',
        google_failed: "Errore durante l'accesso con Google, riprova",
        apple_failed: "Errore durante l'accesso con Apple, riprova",
      },
    },
    register: {
      title: 'Crea Account',
      subtitle: 'Unisciti a Corvanta e inizia il tuo percorso verso la concentrazione',
      email_label: 'Email',
      register_button: 'Registrati',
      loading: 'Registrazione in corso...',
      footer_link: 'Accedi',
    },
    social: {
      or: 'oppure',
      google: 'Continua con Google',
      apple: 'Continua con Apple',
    },
    email_code: {
      continue: 'Continua',
      sending: 'Invio...',
      code_title: 'Controlla la tua email',
      code_sent: 'Inserisci il codice di 6 cifre inviato a {{email}}',
      verifying: 'Verifica...',
      resend: 'Invia di nuovo il codice',
      resend_in: 'Invia di nuovo tra {{seconds}} s',
      change_email: "Usa un'altra email",
      use_password: 'Accedi con la password',
      use_code: 'Accedi con un codice via email',
      error: {
        send_failed: 'Impossibile inviare il codice. Riprova tra un minuto',
      },
    },
  },
};
