/**
 * Words the small cards shown within chat replies for habits, reports, routines and focus
 * sessions. Habit texts distinguish a check-in just made from one already done, so a repeated
 * check-in can be answered without sounding like a new one. Focus has separate words for its state
 * and its timer type.
 */
export default {
  chat_responses: {
    habit: {
      checked_in: 'Checked In',
      already_checked_in: 'Already Completed',
      today_completed: 'Completed Today',
      pending: 'Pending',
      completed: 'Completed',
      frequency: {
        daily: 'Daily',
        weekly: 'Weekly',
      },
    },
    daily_report: {
      title: "Today's Journal",
      view_report: 'View Report',
    },
    weekly_report: {
      title: 'Weekly Report',
      view_report: 'View Weekly Report',
    },
    routine_flow: {
      title: "Today's Routine",
      view_routine: 'View Routine',
    },
    focus: {
      title: 'Focus',
      focusing: 'Focusing',
      paused: 'Paused',
      ended: 'Ended',
      pomodoro: 'Pomodoro',
      countup: 'Count-up',
    },
  },
};
