/**
 * Spanish wording for cards shown in chat about habits, reports, routines and focus sessions. A
 * fresh check-in ('Registrado') and a repeated one ('Ya Completado') have different texts. Focus
 * cards combine a state, such as paused, with a mode, Pomodoro or stopwatch.
 */
export default {
  chat_responses: {
    habit: {
      checked_in: 'Registrado',
      already_checked_in: 'Ya Completado',
      today_completed: 'Completado Hoy',
      pending: 'Pendiente',
      completed: 'Completado',
      frequency: {
        daily: 'Diario',
        weekly: 'Semanal',
      },
    },
    daily_report: {
      title: 'Diario de Hoy',
      view_report: 'Ver Informe',
    },
    weekly_report: {
      title: 'Informe Semanal',
      view_report: 'Ver Informe Semanal',
    },
    routine_flow: {
      title: 'Rutina de Hoy',
      view_routine: 'Ver Rutina',
    },
    focus: {
      title: 'Enfoque',
      focusing: 'Enfocando',
      paused: 'En pausa',
      ended: 'Finalizado',
      pomodoro: 'Pomodoro',
      countup: 'Cronómetro',
    },
  },
};
