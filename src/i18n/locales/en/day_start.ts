/**
 * Explains and confirms a setting that moves the start of the user's day. With 03:00 chosen, work
 * done at 01:30 on Tuesday still counts towards Monday, which affects task filters, daily reports
 * and habit cycles. The preview uses startTime twice, because a day ends at the hour it began:
 * "start at 03:00 and end at 03:00 the next day". The success text takes its value under another
 * name, time.
 */
export default {
  day_start: {
    title: 'Day Start Time',
    what_is_this: 'What is this?',
    description:
      'Customize when your "day" begins. For night owls, you can set 03:00 as the start of a new day, so that 03:00 today to 03:00 tomorrow counts as the same day for task filtering and daily reports.',
    select_time: 'Select when your new day begins',
    current_setting: 'Current Setting',
    preview_text: 'A new day will start at {{startTime}} and end at {{startTime}} the next day',
    use_cases_title: 'Use Cases',
    use_case_1: 'Task filtering: When viewing "Today\'s Tasks", it will be based on your set start time',
    use_case_2: 'Daily reports: Daily summaries will count all tasks from your start time',
    use_case_3: 'Habit tracking: The "daily" cycle of habits will also follow this start time setting',
    save_success: 'Settings Updated',
    save_success_desc: 'Day start time has been updated to {{time}}',
    save_failed: 'Update Failed',
    save_failed_desc: 'Unable to save day start time settings. Please try again later',
  },
};
