/**
 * French labels for common controls such as calendar navigation and password visibility. The
 * no-password hint quotes the "Mot de passe oublié ?" label from the login texts, so the two must
 * stay identical.
 */
export default {
  controls: {
    add: 'Ajouter',
    edit: 'Modifier',
    more: 'Plus',
    show_list: 'Afficher en liste',
    show_calendar: 'Afficher en calendrier',
    previous_month: 'Mois précédent',
    next_month: 'Mois suivant',
    hour: 'Heure',
    minute: 'Minute',
    tips: 'Astuces',
    show_password: 'Afficher le mot de passe',
    hide_password: 'Masquer le mot de passe',
    no_password: "Ce compte n'a pas encore de mot de passe",
    no_password_hint: "Il se définit avec « Mot de passe oublié ? » sur l'écran de connexion",
  },
};
