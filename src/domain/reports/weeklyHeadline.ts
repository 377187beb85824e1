import type { WeeklyReportContent } from './weeklyReport';

/** What a week comes to in four figures; null for a report without any. */
export function weeklyHeadline(content: Pick<WeeklyReportContent, 'summary'> | null | undefined) {
  const stats = content?.summary?.stats;
  if (!stats) return null;
  const { focus, tasks, habits } = stats;
  return {
    focus: focus?.value || '0m',
    /** "10/14" tells how many were done, and of how many. */
    tasks: Number(/^\d+/.exec(tasks?.value ?? '')?.[0] ?? 0),
    habitRate: Number(/\d+/.exec(habits?.value ?? '')?.[0] ?? 0),
    focusChange: focus?.change ?? 0,
  };
}
