/**
 * Words a weekly report from loading and empty states to its sections and errors. The nearest
 * weeks have fixed names, and only older ones use the counted form, such as "3 weeks ago". Daily
 * and top task lines take ready-made values: "2h" with 3 completions gives "2h · 3x", so units for
 * the time must come with the value. An empty report and a section without data have separate
 * texts, and too little activity is worded apart from a failed generation, since trying again
 * wouldn't help there.
 */
export default {
  weekly_report: {
    title: 'Weekly Report',
    loading: 'Loading report...',
    week: {
      this_week: 'This Week',
      last_week: 'Last Week',
      weeks_ago: '{{count}} weeks ago',
    },
    empty: {
      title: 'No Weekly Report',
      subtitle: "Tap below to generate this week's AI report",
      no_category_data: 'No category data',
      no_task_data: 'No task data',
    },
    action: {
      generate: 'Generate Report',
      regenerate: 'Regenerate',
      regenerating: 'Regenerating...',
    },
    fallback: {
      label: 'Example',
    },
    section: {
      overview: "Corvanta's Note",
      data_insights: 'Data Insights',
      daily_recap: 'Daily Recap',
      ai_insights: 'AI Insights',
      next_week: 'Next Week Plan',
    },
    mood: {
      up: 'Strong',
      steady: 'Steady',
      down: 'Low',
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
      category_stats: 'Category Stats',
      top_tasks: 'Top Tasks',
      schedule: 'Schedule',
      goals: 'Goals',
      suggestions: 'Suggestions',
    },
  },
};
