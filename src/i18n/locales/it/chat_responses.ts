export default {
  chat_responses: {
    habit: {
      checked_in: 'Registrato',
      already_checked_in: 'Già Completato',
      today_completed: 'Completato Oggi',
      pending: 'In Attesa',
      completed: 'Completato',
      frequency: {
        daily: 'Giornaliero',
        weekly: 'Settimanale',
      },
    },
    daily_report: {
      title: 'Diario di Oggi',
      view_report: 'Visualizza Rapporto',
    },
    weekly_report: {
      title: 'Rapporto Settimanale',
      view_report: 'Visualizza Rapporto Settimanale',
    },
    routine_flow: {
      title: 'Routine di Oggi',
      view_routine: 'Vedi Routine',
    },
    focus: {
      title: 'Concentrazione',
      focusing: 'In corso',
      paused: 'In pausa',
      ended: 'Terminata',
      pomodoro: 'Pomodoro',
      countup: 'Cronometro',
    },
  },
};
