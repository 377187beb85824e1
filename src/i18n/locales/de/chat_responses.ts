/**
 * German labels for the cards shown with chat replies: habits, daily and weekly reports, the
 * routine and focus sessions. Habit states separate a fresh check-in from one that was already
 * done, and focus states separate running, paused and ended. None of the strings takes a token.
 */
export default {
  chat_responses: {
    habit: {
      checked_in: 'Eingecheckt',
      already_checked_in: 'Bereits abgeschlossen',
      today_completed: 'Heute abgeschlossen',
      pending: 'Ausstehend',
      completed: 'Abgeschlossen',
      frequency: {
        daily: 'Täglich',
        weekly: 'Wöchentlich',
      },
    },
    daily_report: {
      title: 'Heutiges Tagebuch',
      view_report: 'Bericht ansehen',
    },
    weekly_report: {
      title: 'Wochenbericht',
      view_report: 'Wochenbericht ansehen',
    },
    routine_flow: {
      title: 'Heutige Routine',
      view_routine: 'Routine ansehen',
    },
    focus: {
      title: 'Fokus',
      focusing: 'Läuft',
      paused: 'Pausiert',
      ended: 'Beendet',
      pomodoro: 'Pomodoro',
      countup: 'Stoppuhr',
    },
  },
};
