/**
 * Labels the weekly report for Taiwan, including its empty, loading and error states. The current
 * and previous week have their own words, which leaves weeks_ago for older ones: count 3 gives
 * 3週前. The daily templates add a label but no unit, so value must arrive formatted, as 45m does in
 * 專注 45m. Generating and regenerating fail with different messages, and no_activity covers a week
 * with too little to report.
 */
export default {
  weekly_report: {
    title: '週報',
    loading: '載入報告中...',
    week: {
      this_week: '本週',
      last_week: '上週',
      weeks_ago: '{{count}}週前',
    },
    empty: {
      title: '暫無週報',
      subtitle: '點擊下方生成本週 AI 報告',
      no_category_data: '暫無分類數據',
      no_task_data: '暫無任務數據',
    },
    action: {
      generate: '生成報告',
      regenerate: '重新生成',
      regenerating: '生成中...',
    },
    fallback: {
      label: '範例',
    },
    section: {
      overview: 'Corvanta 寄語',
      data_insights: '數據洞察',
      daily_recap: '每日回顧',
      ai_insights: 'AI 洞察',
      next_week: '下週計劃',
    },
    mood: {
      up: '高效',
      steady: '穩定',
      down: '低迷',
    },
    daily: {
      focus_time: '專注 {{value}}',
      tasks_done: '任務 {{value}}',
      chat_messages: '對話 {{value}}',
      habit_checkins: '習慣 {{value}}',
    },
    stats: {
      focus: '專注時長',
      tasks: '任務',
      habits: '習慣',
    },
    top_task: {
      meta: '{{time}} · {{completions}}次',
    },
    footer: {
      generated_at: '此報告由 Corvanta AI 精心整理 · {{date}}',
    },
    error: {
      load_failed: '載入週報失敗',
      no_activity: '本週活動不足',
      generate_failed: '生成週報失敗',
      regenerate_failed: '重新生成週報失敗',
    },
    subsection: {
      category_stats: '分類統計',
      top_tasks: '熱門任務',
      schedule: '日程安排',
      goals: '目標',
      suggestions: '建議',
    },
  },
};
