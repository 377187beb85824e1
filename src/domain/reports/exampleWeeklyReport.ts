import type { MessageKey, Translate } from '@/i18n';
import type { ReportedDay, WeeklyReportContent } from './weeklyReport';

/** What a week's page shows, marked as an example, when its report came without a content. */
export function getFallbackWeeklyReport(t: Translate): WeeklyReportContent {
  const main = t('weekly_report_example.projects.main');
  const learning = t('weekly_report_example.projects.learning');
  const monday = t('weekly_report_example.days.mon');
  const tuesday = t('weekly_report_example.days.tue');
  const focus = t('weekly_report.stats.focus');
  const tasks = t('weekly_report.stats.tasks');
  const habits = t('weekly_report.stats.habits');
  const day = (
    [date, dayOfWeek]: [string, string],
    summary: MessageKey,
    [focusMinutes, completedTasks, chatMessages, habitCheckins]: [number, number, number, number],
    mood: ReportedDay['mood'],
  ): ReportedDay => ({
    date,
    dayOfWeek,
    summary: t(summary),
    stats: { focusMinutes, completedTasks, chatMessages, habitCheckins },
    mood,
  });

  return {
    summary: {
      greeting: t('weekly_report_example.summary.greeting'),
      whatHappened: t('weekly_report_example.summary.what_happened'),
      dataInsight: t('weekly_report_example.summary.data_insight'),
      stats: {
        focus: { value: '8h 20m', change: 12, label: focus },
        tasks: { value: '10/14', change: 8, label: tasks },
        habits: { value: '68%', change: 5, label: habits },
      },
      highlights: [
        { icon: 'fire', text: t('weekly_report_example.summary.highlight_1'), color: '#EF4444' },
        { icon: 'star', text: t('weekly_report_example.summary.highlight_2'), color: '#A78BFA' },
      ],
    },
    dataInsights: {
      categoryStats: [
        { category: 'WORK', count: 5, percentage: 50, color: '#3B82F6' },
        { category: 'STUDY', count: 3, percentage: 30, color: '#8B5CF6' },
        { category: 'HEALTH', count: 2, percentage: 20, color: '#10B981' },
      ],
      topTasks: [
        {
          task: t('weekly_report_example.data_insights.top_task_1'),
          project: main,
          category: 'WORK',
          focusMinutes: 140,
          completions: 2,
          score: 220,
        },
        {
          task: t('weekly_report_example.data_insights.top_task_2'),
          project: main,
          category: 'WORK',
          focusMinutes: 90,
          completions: 2,
          score: 170,
        },
        {
          task: t('weekly_report_example.data_insights.top_task_3'),
          project: learning,
          category: 'STUDY',
          focusMinutes: 75,
          completions: 1,
          score: 115,
        },
      ],
    },
    dailySummaries: [
      day(['2026-02-10', monday], 'weekly_report_example.daily.day_1', [80, 2, 4, 2], 'up'),
      day(['2026-02-11', tuesday], 'weekly_report_example.daily.day_2', [120, 3, 3, 2], 'up'),
      day(
        ['2026-02-12', t('weekly_report_example.days.wed')],
        'weekly_report_example.daily.day_3',
        [45, 1, 5, 1],
        'steady',
      ),
    ],
    insights: [
      {
        type: 'pattern',
        title: t('weekly_report_example.insights.pattern_title'),
        content: t('weekly_report_example.insights.pattern_content'),
        icon: 'lightbulb',
        color: '#F59E0B',
      },
      {
        type: 'strength',
        title: t('weekly_report_example.insights.strength_title'),
        content: t('weekly_report_example.insights.strength_content'),
        icon: 'star',
        color: '#A78BFA',
      },
    ],
    nextWeek: {
      summary: t('weekly_report_example.next_week.summary'),
      schedule: [
        {
          day: monday,
          tasks: [{ task: t('weekly_report_example.next_week.task_1'), project: main, priority: 'high' }],
        },
        {
          day: tuesday,
          tasks: [{ task: t('weekly_report_example.next_week.task_2'), project: main, priority: 'high' }],
        },
        {
          day: t('weekly_report_example.days.weekend'),
          tasks: [{ task: t('weekly_report_example.next_week.task_3'), project: null, priority: 'low' }],
        },
      ],
      goals: [
        { icon: 'clock', value: '9h', label: focus, color: '#A78BFA' },
        { icon: 'check', value: '12', label: tasks, color: '#10B981' },
        { icon: 'leaf', value: '72%', label: habits, color: '#10B981' },
      ],
      suggestions: [
        { priority: 'high', text: t('weekly_report_example.next_week.suggestion_1') },
        { priority: 'medium', text: t('weekly_report_example.next_week.suggestion_2') },
      ],
      reminder: t('weekly_report_example.next_week.reminder'),
    },
  };
}
