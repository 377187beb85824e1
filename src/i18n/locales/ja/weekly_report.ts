/**
 * Labels the weekly report from loading and empty states to sections, statistics and errors. Weeks
 * have names for the current and previous one, and weeks_ago takes a count for older ones. The
 * daily strings put a caption before a ready-made value, so value must already include its unit
 * where one is wanted. no_activity is separate from generate_failed because too few records is a
 * different outcome from a failed attempt. Mood has three levels: up, steady and down.
 */
export default {
  weekly_report: {
    title: '週間レポート',
    loading: 'レポートを読み込み中...',
    week: {
      this_week: '今週',
      last_week: '先週',
      weeks_ago: '{{count}}週間前',
    },
    empty: {
      title: '週間レポートはありません',
      subtitle: '下のボタンをタップして、今週のAIレポートを生成しましょう',
      no_category_data: 'カテゴリのデータはありません',
      no_task_data: 'タスクのデータはありません',
    },
    action: {
      generate: 'レポートを生成',
      regenerate: '再生成',
      regenerating: '再生成中...',
    },
    fallback: {
      label: 'サンプル',
    },
    section: {
      overview: 'Corvantaより',
      data_insights: 'データから分かること',
      daily_recap: '毎日のふり返り',
      ai_insights: 'AIインサイト',
      next_week: '来週のプラン',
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
    stats: {
      focus: '集中時間',
      tasks: 'タスク',
      habits: '習慣',
    },
    top_task: {
      meta: '{{time}} · {{completions}}回',
    },
    footer: {
      generated_at: 'Corvanta AI が心を込めて作成 · {{date}}',
    },
    error: {
      load_failed: '週間レポートの読み込みに失敗しました',
      no_activity: '今週はまだ記録が足りません',
      generate_failed: '週間レポートの生成に失敗しました',
      regenerate_failed: '週間レポートの再生成に失敗しました',
    },
    subsection: {
      category_stats: 'カテゴリ別の統計',
      top_tasks: '上位のタスク',
      schedule: 'スケジュール',
      goals: '目標',
      suggestions: '提案',
    },
  },
};
