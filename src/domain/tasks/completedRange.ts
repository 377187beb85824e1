import { toLocalTimeText } from '@/domain/time/convertTime';
import { getStartOfWeekWithDayStart, getTodayStartTime, movedBy } from '@/domain/time/dayStart';
import { getUserTimezone } from '@/domain/time/userTimezone';
import { toTimeText } from '@/domain/time/wallTime';
import type { MessageKey, Translate } from '@/i18n';
import type { Task } from './task';

type CompletedRange = 'today' | 'yesterday' | 'thisWeek' | 'older';

const LABELS: Record<CompletedRange, MessageKey> = {
  today: 'tasks.section_labels.today_completed',
  yesterday: 'tasks.section_labels.yesterday_completed',
  thisWeek: 'tasks.section_labels.this_week_completed',
  older: 'tasks.section_labels.older_completed',
};

/** A range that this app doesn't know is its own label. */
export const completedRangeLabel = (range: string, t: Translate): string =>
  Object.hasOwn(LABELS, range) ? t(LABELS[range as CompletedRange]) : range;

/**
 * Tells how long ago tasks were finished, in the user's days. What the service says of a task was true when it was
 * asked, which may have been yesterday.
 */
export function completedRanges(dayStartMinute: number): (task: Task) => string | null {
  const zone = getUserTimezone();
  const today = getTodayStartTime(zone, dayStartMinute);
  const starts: [CompletedRange, string][] = [
    ['today', toTimeText(today)],
    ['yesterday', toTimeText(movedBy(today, -1))],
    ['thisWeek', toTimeText(getStartOfWeekWithDayStart(zone, dayStartMinute))],
  ];
  return ({ completedAt, completedAtLocal, timeCategory }) => {
    const time = completedAtLocal || toLocalTimeText(completedAt);
    if (!time) return timeCategory?.completedTimeRange ?? null;
    return starts.find(([, start]) => time >= start)?.[0] ?? 'older';
  };
}
