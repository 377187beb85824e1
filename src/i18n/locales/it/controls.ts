export default {
  controls: {
    add: 'Aggiungi',
    edit: 'Modifica',
    more: 'Altro',
    show_list: 'Mostra come elenco',
    show_calendar: 'Mostra come calendario',
    previous_month: 'Mese precedente',
    next_month: 'Mese successivo',
    hour: 'Ora',
    minute: 'Minuto',
    tips: 'Suggerimenti',
    show_password: 'Mostra password',
    hide_password: 'Nascondi password',
    no_password: 'Questo account non ha ancora una password',
    no_password_hint: 'Si imposta con «Password dimenticata?» nella schermata di accesso',
  },
};
