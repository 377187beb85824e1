export default {
  weekly_report: {
    title: '週間レポート',
    week: {
      weeks_ago: '{{count}}週間前',
    },
    fallback: {
      label: 'サンプル',
    },
    mood: {
      up: '好調',
      steady: '安定',
      down: '低調',
    },
    daily: {
      focus_time: '集中 {{value}}',
      tasks_done: 'タスク {{value}}',
      chat_messages: 'チャット {{value}}',
      habit_checkins: '習慣 {{value}}',
    },
    top_task: {
      meta: '{{time}} · {{completions}}回',
    },
    footer: {
      generated_at: 'Corvanta AI が心を込めて作成 · {{date}}',
    },
  },
};
