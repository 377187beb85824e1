export default {
  habit_form: {
    title_edit: 'Modifica Abitudine',
    title_new: 'Crea Nuova Abitudine',
    habit_name_placeholder: 'es.: Leggere 15 minuti al giorno',
    frequency_setting: 'Impostazione Frequenza',
    daily: 'Giornaliero',
    weekly: 'Settimanale',
    weekly_target_days: 'Giorni Obiettivo Settimanali',
    days_unit: 'giorni',
    daily_target_count: 'Obiettivo Giornaliero',
    times_unit: 'volte',
    reminder_settings: 'Impostazioni Promemoria',
    enable_email_reminder: 'Attiva Promemoria Email',
    email_address: 'Indirizzo Email',
    saving: 'Salvataggio...',
    create_habit: 'Crea Abitudine',
    update_habit: 'Aggiorna Abitudine',
    archive_habit: 'Archivia abitudine',
    errors: {
      invalid_target_days: 'Inserisci giorni obiettivo settimanali validi (1-7 giorni)',
    },
  },
};
