export default {
  weekly_report: {
    title: 'Weekly Report',
    loading: 'Loading report...',
    week: {
      weeks_ago: '{{count}} weeks ago',
      this_week: 'This week',
      last_week: 'Last week',
    },
    empty: {
      title: 'No Weekly Report',
      subtitle: "Tap below to generate this week's AI report",
      no_category_data: 'No category data',
      no_task_data: 'No task data',
    },
    action: {
      generate: 'Generate Report',
      regenerating: 'Regenerating...',
      regenerate: 'Regenerate',
    },
    fallback: {
      label: 'Example',
    },
    section: {
      overview: "Corvanta's Note",
      ai_insights: 'AI Insights',
      next_week: 'Next Week Plan',
      data_insights: 'Data insights',
      daily_recap: 'Daily recap',
    },
    mood: {
      up: 'Strong',
      down: 'Low',
      steady: 'Steady',
    },
    daily: {
      focus_time: 'Focus {{value}}',
      tasks_done: 'Tasks {{value}}',
      chat_messages: 'Chat {{value}}',
      habit_checkins: 'Habits {{value}}',
    },
    stats: {
      focus: 'Focus Time',
      tasks: 'Tasks',
      habits: 'Habits',
    },
    top_task: {
      meta: '{{time}} · {{completions}}x',
    },
    footer: {
      generated_at: 'Crafted with care by Corvanta AI · {{date}}',
    },
    error: {
      load_failed: 'Failed to load weekly report',
      no_activity: 'Not enough activity this week',
      generate_failed: 'Failed to generate weekly report',
      regenerate_failed: 'Failed to regenerate weekly report',
    },
    subsection: {
      category_stats: 'Category stats',
      top_tasks: 'Top tasks',
      schedule: 'Schedule',
      goals: 'Goals',
      suggestions: 'Suggestions',
    },
  },
};
