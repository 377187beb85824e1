export default {
  chat_responses: {
    habit: {
      checked_in: 'Eingecheckt',
      already_checked_in: 'Bereits abgeschlossen',
    },
    daily_report: {
      title: 'Heutiges Tagebuch',
    },
    weekly_report: {
      title: 'Wochenbericht',
    },
    routine_flow: {
      title: 'Heutige Routine',
    },
  },
};
