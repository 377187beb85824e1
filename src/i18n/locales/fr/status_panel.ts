/**
 * Words the daily panel of tasks and habits in French, with a cheerful line for each empty list.
 * The `task_dialog_` keys cover the note a user may add on finishing a task; its placeholder marks
 * it as optional.
 */
export default {
  status_panel: {
    tasks_title: 'Tâches du jour',
    tasks_empty: "Tout est fait pour aujourd'hui 🎉",
    habits_title: 'Habitudes à cocher',
    habits_empty: "Tout est coché aujourd'hui ✨",
    more_items: '{{count}} de plus',
    task_dialog_title: 'Tâche terminée !',
    task_dialog_subtitle: "Notez un mot sur comment ça s'est passé",
    task_dialog_placeholder: 'Écrivez quelque chose... (facultatif)',
  },
};
