/**
 * Fills the German panel for today's tasks and habits and the dialog after finishing a task. The
 * note asked for there is marked as optional, so an empty one has to be accepted.
 */
export default {
  status_panel: {
    tasks_title: 'Heutige Aufgaben',
    tasks_empty: 'Für heute alles erledigt 🎉',
    habits_title: 'Offene Gewohnheiten',
    habits_empty: 'Heute alles abgehakt ✨',
    more_items: '{{count}} weitere',
    task_dialog_title: 'Aufgabe geschafft!',
    task_dialog_subtitle: 'Magst du kurz notieren, wie es lief?',
    task_dialog_placeholder: 'Schreib etwas... (optional)',
  },
};
