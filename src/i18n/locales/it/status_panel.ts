/**
 * Provides Italian text for today's tasks and habits, including the completion dialog, whose note
 * is marked optional. With count 3, more_items reads "Altre 3".
 */
export default {
  status_panel: {
    tasks_title: 'Attività di oggi',
    tasks_empty: 'Tutto fatto per oggi 🎉',
    habits_title: 'Abitudini da spuntare',
    habits_empty: 'Tutto spuntato oggi ✨',
    more_items: 'Altre {{count}}',
    task_dialog_title: 'Attività completata!',
    task_dialog_subtitle: 'Annota come è andata questa volta',
    task_dialog_placeholder: 'Scrivi qualcosa... (facoltativo)',
  },
};
