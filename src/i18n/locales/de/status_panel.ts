export default {
  status_panel: {
    tasks_title: 'Heutige Aufgaben',
    tasks_empty: 'Für heute alles erledigt 🎉',
    habits_title: 'Offene Gewohnheiten',
    habits_empty: 'Heute alles abgehakt ✨',
  },
};
