export default {
  weekly_report_example: {
    days: {
      mon: 'Monday',
      tue: 'Tuesday',
      wed: 'Wednesday',
      weekend: 'Weekend',
    },
    summary: {
      greeting: 'Greeting',
      what_happened: 'What happened',
      data_insight: 'Data insight',
      highlight_1: 'Highlight 1',
      highlight_2: 'Highlight 2',
    },
    projects: {
      main: 'Main',
      learning: 'Learning',
    },
    daily: {
      day_1: 'Day 1',
      day_2: 'Day 2',
      day_3: 'Day 3',
    },
    insights: {
      pattern_title: 'Pattern title',
      pattern_content: 'Pattern content',
      strength_title: 'Strength title',
      strength_content: 'Strength content',
    },
    data_insights: {
      top_task_1: 'Top task 1',
      top_task_2: 'Top task 2',
      top_task_3: 'Top task 3',
    },
    next_week: {
      summary: 'Summary',
      task_1: 'Task 1',
      task_2: 'Task 2',
      task_3: 'Task 3',
      suggestion_1: 'Suggestion 1',
      suggestion_2: 'Suggestion 2',
      reminder: 'Reminder',
    },
  },
};
