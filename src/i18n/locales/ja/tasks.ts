/**
 * Supplies Japanese text for task lists, details, filters, statistics and completion notes.
 * Entries in weekdays run from Sunday at index 0 to Saturday at 6, the numbering of JavaScript's
 * getDay, so reordering them would mislabel days. Priority and status keys are upper case, unlike
 * the other keys, and lookups are case-sensitive. Percent signs are part of the strings, so a rate
 * of 80 is passed as a bare number. The confirmations use \n\n to set the question apart from its
 * consequence, and clearing subtasks also states how many will be lost. ai_reschedule_message and
 * the chat_done strings are phrased as the user speaking, not the app.
 */
export default {
  tasks: {
    empty_state: 'まだタスクはありません',
    add_task: 'タスクを追加',
    medication_complete_success_desc: '{{name}} をチェックしました。',
    untitled_task: '名称未設定のタスク',
    date_format: {
      today: '今日 {{time}}',
      tomorrow: '明日 {{time}}',
      yesterday: '昨日 {{time}}',
      weekday: '{{weekday}} {{time}}',
      date: '{{month}}/{{day}} {{time}}',
      completed_today: '今日 {{time}} 完了',
      completed_yesterday: '昨日 {{time}} 完了',
      completed_weekday: '{{weekday}} {{time}} 完了',
      completed_date: '{{month}}/{{day}} {{time}} 完了',
      weekdays: ['日', '月', '火', '水', '木', '金', '土'],
    },
    priority: {
      LOW: '優先度：低',
      MEDIUM: '優先度：中',
      HIGH: '優先度：高',
      URGENT: '緊急',
    },
    actions: {
      delete: '削除',
      confirm_delete_title: '削除の確認',
      confirm_delete_message: 'タスク「{{title}}」を削除しますか？\n\nこの操作は元に戻せません。',
    },
    detail: {
      completion_rate: '完了率: {{rate}}%',
      ai_decompose_message:
        'AIでタスク「{{title}}」を分解しますか？\n\nAIがタスク内容を分析し、詳細なサブタスクリストを自動生成します。',
      decompose_result: 'AIが{{count}}個の詳細なサブタスクを生成しました',
      clear_subtasks_message:
        'タスク「{{title}}」のすべてのサブタスクをクリアしますか？\n\nこの操作で{{count}}個のサブタスクが削除され、復元できません。',
      clear_result: '{{count}}個のサブタスクを正常に削除しました',
      subtask_delete_confirm_message:
        'サブタスク「{{title}}」を削除しますか？\n\nこの操作は元に戻すことができません。',
      nice_job: 'いいね!',
      focus_invested: 'このタスクにもう {{duration}} 取り組みました！',
    },
    status: {
      PENDING: '保留中',
      IN_PROGRESS: '進行中',
      COMPLETED: '完了',
      CANCELLED: 'キャンセル済み',
    },
    stats: {
      tasks_completed: '{{count}}個のタスクを完了',
      week_completion_rate: '今週の完了率{{rate}}%',
      weekly_focus_time: '集中時間 {{time}} | {{percentage}}% 目標',
      no_tasks_yet: 'まだタスクはありません。最初のタスクを作ってみましょう！',
    },
    filter: {
      overdue: '期限切れ',
      completed_tasks_divider: '完了したタスク',
      overdue_show_older: 'さらに {{count}} 件の古い期限切れタスク',
      ai_reschedule_message: '期限切れのタスクが{{count}}件あります。どう対処するか一緒に考えてください。',
    },
    heatmap: {
      completed_tasks: '{{date}}に{{count}}件のタスクを完了',
    },
    completion_note: {
      title: 'できた！🎉',
      subtitle: '「{{title}}」を完了しました',
      placeholder: 'ひとことメモしますか？感想、気づき、なんでもどうぞ',
      save: 'メモを保存',
      note_label: 'メモ',
      chat_done: '今、終わりました。',
      chat_done_named: '今、「{{title}}」を終えました。',
    },
  },
};
