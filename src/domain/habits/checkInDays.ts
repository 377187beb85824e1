import { addDaysToKey, parseDateKey } from '@/domain/calendar/dateKeys';
import { written } from '@/domain/time/dateTexts';
import type { Translate } from '@/i18n';
import type { HabitLogEntry } from './habit';
import type { HabitDayKey } from './habitDay';

interface CheckInDay {
  logDate: HabitDayKey;
  entries: HabitLogEntry[];
}

/** Check-ins by the day for which they count; each day stands where the first of them does. */
export function checkInDays(entries: readonly HabitLogEntry[]): CheckInDay[] {
  const days = new Map<HabitDayKey, HabitLogEntry[]>();
  for (const entry of entries) {
    const day = days.get(entry.logDate);
    if (day) day.push(entry);
    else days.set(entry.logDate, [entry]);
  }
  return [...days].map(([logDate, entries]) => ({ logDate, entries }));
}

/** Whether a list of check-ins, the newest first, is out of step with the count of a day; a page may end within it. */
export function misses(
  entries: readonly HabitLogEntry[],
  hasMore: boolean,
  day: HabitDayKey,
  count: number,
): boolean {
  const listed = entries.filter(({ logDate }) => logDate === day).length;
  const endsWithinDay = hasMore && listed > 0 && listed === entries.length && listed < count;
  return listed !== count && !endsWithinDay;
}

/** Without the year while it is this one. */
export function formatGroupHeader(
  day: HabitDayKey,
  today: HabitDayKey,
  locale: string,
  t: Translate,
): string {
  if (day === today) return t('habits.history.today');
  if (day === addDaysToKey(today, -1)) return t('habits.history.yesterday');
  const isThisYear = day.slice(0, 4) === today.slice(0, 4);
  const month = /^(zh|ja)/.test(locale) ? 'long' : 'short';
  return written(parseDateKey(day), locale, {
    month,
    day: 'numeric',
    ...(!isThisYear && { year: 'numeric' }),
  });
}
