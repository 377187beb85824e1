import { addDaysToKey, parseDateKey } from '@/domain/calendar/dateKeys';
import { formatNumericDay } from '@/domain/time/dateTexts';
import type { Translate } from '@/i18n';
import type { Period, Timeframe } from './periods';

/** What a period is called: "Yesterday", "This Week (3/2 - 3/8)", "2025/3". */
export function periodText(
  timeframe: Timeframe,
  offset: number,
  { start, end }: Period,
  { t, locale }: { t: Translate; locale: string },
): string {
  const day = (key: string) => formatNumericDay(parseDateKey(key), locale);
  if (timeframe === 'day') {
    if (offset === 0) return t('focus.insights.today');
    return offset === -1 ? t('focus.insights.yesterday') : day(start);
  }
  if (timeframe === 'week') {
    const range = `${day(start)} - ${day(addDaysToKey(end, -1))}`;
    if (offset === 0) return t('focus.insights.this_week_range', { range });
    return offset === -1 ? t('focus.insights.last_week_range', { range }) : range;
  }
  if (offset === 0) return t('focus.insights.this_month');
  return offset === -1 ? t('focus.insights.last_month') : `${start.slice(0, 4)}/${Number(start.slice(5, 7))}`;
}
