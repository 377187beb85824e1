/**
 * Holds the content of a sample weekly report, written as fixed text with no slots to fill. The
 * pieces tell one story and should be edited together: the slower third day prepares the strength
 * about coming back, and drafting the proposal this week leads to sending it next week. The
 * next_week summary speaks of two priorities, so the tasks below it have to leave that believable.
 * Part of the summary says the real report is still being prepared, which keeps the sample from
 * passing as the user's own data.
 */
export default {
  weekly_report_example: {
    days: {
      mon: 'Monday',
      tue: 'Tuesday',
      wed: 'Wednesday',
      weekend: 'Weekend',
    },
    summary: {
      greeting: 'Weekly summary is ready',
      what_happened: 'Your weekly report is being prepared. Generate a fresh report to see full analysis.',
      data_insight: 'Insights will appear after successful generation.',
      highlight_1: 'Focus time reached its high for the week',
      highlight_2: 'A steady routine, day after day',
    },
    projects: {
      main: 'Main Project',
      learning: 'Learning Plan',
    },
    daily: {
      day_1: 'A strong start: two tasks done before the week got busy.',
      day_2: 'A day of deep focus, with your longest session of the week.',
      day_3: 'Energy was lower, and you still moved the important things forward.',
    },
    insights: {
      pattern_title: 'Mornings work for you',
      pattern_content: 'You got most of your focused work done before noon.',
      strength_title: 'You come back',
      strength_content: 'After a slow day you picked things up again the very next morning.',
    },
    data_insights: {
      top_task_1: 'Draft the proposal',
      top_task_2: 'Review the design',
      top_task_3: 'Finish lesson three',
    },
    next_week: {
      summary:
        'Next week has two priorities and room around them. Leave yourself some breathing space between the big blocks.',
      task_1: 'Send the proposal',
      task_2: 'Prepare the demo',
      task_3: 'Take a long walk',
      suggestion_1: 'Put your hardest task in the first hour of the morning.',
      suggestion_2: 'Keep one afternoon free for whatever comes up.',
      reminder: "One step at a time. You're doing well.",
    },
  },
};
