export default {
  ai_notebook_snapshot: {
    card_title: '📓 Istantanea settimanale del taccuino',
    view_snapshot: 'Vedi istantanea',
    archive_button: '📚 Istantanee precedenti',
    archive_title: 'Archivio istantanee del taccuino',
    archive_empty_title: 'Ancora nessuna istantanea',
    archive_empty_subtitle: 'La tua prima istantanea settimanale arriverà lunedì prossimo.',
    snapshot_screen_title: 'Istantanea del taccuino',
    highlights_label: 'Punti salienti della settimana',
    error_missing_week: 'Parametro della settimana mancante',
    error_not_found: 'Istantanea non trovata',
    error_load_failed: "Caricamento dell'istantanea non riuscito",
    button_back: 'Indietro',
  },
};
