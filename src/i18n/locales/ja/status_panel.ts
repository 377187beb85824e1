/**
 * Words the panel of today's tasks and unchecked habits, and the optional note offered on
 * completing a task.
 */
export default {
  status_panel: {
    tasks_title: '今日のタスク',
    tasks_empty: '今日のタスクは完了 🎉',
    habits_title: '未チェックの習慣',
    habits_empty: '今日はすべてチェック済み ✨',
    more_items: 'ほか {{count}} 件',
    task_dialog_title: 'タスク完了！',
    task_dialog_subtitle: 'どうだったか、ひとことメモしておこう',
    task_dialog_placeholder: '何か書く…（任意）',
  },
};
