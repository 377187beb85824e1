/**
 * French texts for signing in with a password, with Google or with a code sent by e-mail. The code
 * errors call for different actions: a wrong code can be checked and typed again, while an expired
 * one or too many attempts require a new code. The six-digit length is written into both the
 * prompt and the placeholder, so the two must change together. The resend label counts down
 * through its value: 30 gives "Renvoyer dans 30 s", next to a plain label without a wait.
 */
export default {
  auth: {
    login: {
      title: 'Corvanta',
      email_placeholder: 'E-mail',
      password_placeholder: 'Mot de passe',
      login_button: 'Se connecter',
      forgot_password: 'Mot de passe oublié ?',
      error: {
        network: 'Erreur réseau. Vérifiez la connexion et réessayez',
        unknown: 'Connexion impossible. Réessayez un peu plus tard',
        user_not_found: "Cette adresse e-mail n'est pas enregistrée",
        invalid_password: 'Mot de passe incorrect',
        server_error: 'Erreur du serveur. Réessayez un peu plus tard',
        fields_required: 'Veuillez remplir tous les champs obligatoires',
        google_failed: 'La connexion avec Google a échoué. Veuillez réessayer',
      },
    },
    social: {
      or: 'ou',
      google: 'Continuer avec Google',
    },
    email_code: {
      continue: 'Continuer',
      sending: 'Envoi...',
      code_title: 'Vérifie ta boîte mail',
      code_sent: 'Saisis le code à 6 chiffres envoyé à {{email}}',
      code_placeholder: 'Code à 6 chiffres',
      resend: 'Renvoyer le code',
      resend_in: 'Renvoyer dans {{seconds}} s',
      change_email: 'Utiliser une autre adresse e-mail',
      use_password: 'Se connecter avec un mot de passe',
      use_code: 'Se connecter avec un code par e-mail',
      error: {
        invalid_email: 'Saisis une adresse e-mail valide',
        send_failed: "Impossible d'envoyer le code. Réessaie dans une minute",
        invalid_code: "Ce n'est pas le bon code. Vérifie-le et réessaie",
        expired: 'Ce code a expiré. Demandes-en un nouveau',
        too_many_attempts: "Trop d'essais. Demande un nouveau code",
      },
    },
  },
};
