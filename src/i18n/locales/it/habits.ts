export default {
  habits: {
    title: 'Le Mie Abitudini',
    empty_title: 'Nessuna abitudine ancora',
    empty_subtitle:
      'Clicca sul pulsante "+" nell\'angolo in alto a destra per creare la tua prima abitudine!',
    checkin_success: 'Registrazione riuscita!',
    checkin_dialog: {
      title: 'Registrazione completata! 🎉',
      placeholder: "Com'è andata oggi...",
      save: 'Salva nota',
    },
    history: {
      title: 'Cronologia registrazioni',
      total: '{{count}} totali',
      backfill: 'Registra retroattivo',
      no_note: '(nessuna nota)',
    },
    backfill_dialog: {
      title: 'Registrazione retroattiva',
    },
    sections: {
      todo_today: 'Da fare',
      checked_today: 'Fatto',
    },
    badge: {
      daily_done: 'Obiettivo giornaliero raggiunto!',
    },
    detail: {
      title: 'Dettagli Abitudine',
      weekly_habit: '{{days}} giorni a settimana',
      check_in: 'Registra',
      check_in_with_count: 'Registra ({{count}}/{{target}})',
      week_label: '{{year}}-Settimana{{week}}',
      checkin_count: '{{count}} giorni registrati',
      month_format: '{{month}} {{year}}',
      stats: {
        current_streak: 'Serie Attuale',
        longest_streak: 'Serie Più Lunga',
      },
      weekdays: {
        '0': 'Dom',
        '1': 'Lun',
        '2': 'Mar',
        '3': 'Mer',
        '4': 'Gio',
        '5': 'Ven',
        '6': 'Sab',
      },
    },
    edit: {
      done: 'Fatto',
    },
    archived: {
      title: 'Abitudini archiviate',
      restore: 'Ripristina',
      view_link: 'Mostra archiviate ({{count}})',
    },
  },
};
