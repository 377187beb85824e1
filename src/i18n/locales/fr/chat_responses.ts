/**
 * French labels for the cards shown in chat: habits, daily and weekly reports, routines and focus
 * sessions. A habit just checked in and one already done earlier have different words. Focus
 * sessions distinguish the Pomodoro mode from a count-up timer.
 */
export default {
  chat_responses: {
    habit: {
      checked_in: 'Validé',
      already_checked_in: 'Déjà terminé',
      today_completed: "Terminé aujourd'hui",
      pending: 'En attente',
      completed: 'Terminé',
      frequency: {
        daily: 'Quotidien',
        weekly: 'Hebdomadaire',
      },
    },
    daily_report: {
      title: 'Journal du jour',
      view_report: 'Voir le rapport',
    },
    weekly_report: {
      title: 'Rapport hebdomadaire',
      view_report: 'Voir le rapport hebdomadaire',
    },
    routine_flow: {
      title: 'Routine du jour',
      view_routine: 'Voir la routine',
    },
    focus: {
      title: 'Concentration',
      focusing: 'En cours',
      paused: 'En pause',
      ended: 'Terminée',
      pomodoro: 'Pomodoro',
      countup: 'Chronomètre',
    },
  },
};
