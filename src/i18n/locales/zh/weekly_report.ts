export default {
  weekly_report: {
    title: '周报',
    loading: '加载报告中...',
    week: {
      this_week: '本周',
      last_week: '上周',
      weeks_ago: '{{count}}周前',
    },
    empty: {
      title: '暂无周报',
      subtitle: '点击下方生成本周 AI 报告',
      no_category_data: '暂无分类数据',
      no_task_data: '暂无任务数据',
    },
    action: {
      generate: '生成报告',
      regenerate: '重新生成',
      regenerating: '生成中...',
    },
    fallback: {
      label: '示例',
    },
    section: {
      overview: 'Corvanta 寄语',
      data_insights: '数据洞察',
      daily_recap: '每日回顾',
      ai_insights: 'AI 洞察',
      next_week: '下周计划',
    },
    mood: {
      up: '高效',
      steady: '稳定',
      down: '低迷',
    },
    daily: {
      focus_time: '专注 {{value}}',
      tasks_done: '任务 {{value}}',
      chat_messages: '对话 {{value}}',
      habit_checkins: '习惯 {{value}}',
    },
    stats: {
      focus: '专注时长',
      tasks: '任务',
      habits: '习惯',
    },
    top_task: {
      meta: '{{time}} · {{completions}}次',
    },
    footer: {
      generated_at: '此报告由 Corvanta AI 精心整理 · {{date}}',
    },
    error: {
      load_failed: '加载周报失败',
      no_activity: '本周活动不足',
      generate_failed: '生成周报失败',
      regenerate_failed: '重新生成周报失败',
    },
    subsection: {
      category_stats: '分类统计',
      top_tasks: '热门任务',
      schedule: '日程安排',
      goals: '目标',
      suggestions: '建议',
    },
  },
};
