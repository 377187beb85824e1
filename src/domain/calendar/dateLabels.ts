import { formatMonth, formatShortDate } from '@/domain/time/dateTexts';
import { parseDateKey } from './dateKeys';

/** "May 3", "3. Mai" or "5月3日". */
export const formatDateForLocale = (key: string, locale: string): string =>
  formatShortDate(parseDateKey(key), locale);

/** "May 2024" or "2024年5月". */
export const formatMonthForLocale = (key: string, locale: string): string =>
  formatMonth(parseDateKey(key), locale);
