/**
 * Words a panel of today's open tasks and habits, with a cheerful line when either is finished.
 * Entries that don't fit are summed up, as in "3 more", and the completion note is marked
 * optional.
 */
export default {
  status_panel: {
    tasks_title: "Today's tasks",
    tasks_empty: 'All done for today 🎉',
    habits_title: 'Habits to check in',
    habits_empty: 'All checked in today ✨',
    more_items: '{{count}} more',
    task_dialog_title: 'Task done!',
    task_dialog_subtitle: 'Jot down a quick note about how it went',
    task_dialog_placeholder: 'Write something... (optional)',
  },
};
