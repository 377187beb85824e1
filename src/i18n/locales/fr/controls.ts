export default {
  controls: {
    add: 'Ajouter',
    edit: 'Modifier',
    show_list: 'Afficher en liste',
    show_calendar: 'Afficher en calendrier',
    previous_month: 'Mois précédent',
    next_month: 'Mois suivant',
    hour: 'Heure',
    minute: 'Minute',
    tips: 'Astuces',
    show_password: 'Afficher le mot de passe',
    hide_password: 'Masquer le mot de passe',
  },
};
