import { useLocalization } from '@/components/shell/LocalizationProvider';
import { getWeekdayIndex, parseDateKey } from '@/domain/calendar/dateKeys';
import { formatMonthForLocale } from '@/domain/calendar/dateLabels';
import { formatDayWithWeekday } from '@/domain/time/dateTexts';
import { dynamicKey } from '@/i18n';

/** The names of days and months, as short as they stand in the calendar, and whole for screen readers. */
export function useDayNames() {
  const { t, locale } = useLocalization();
  return {
    weekday: (date: string) => t(dynamicKey('calendar.day_names_short', getWeekdayIndex(date))),
    month: (month: number) => t(dynamicKey('calendar.month_names', month)),
    shortMonth: (month: number) => t(dynamicKey('calendar.month_names_short', month)),
    whole: (date: string) => formatDayWithWeekday(parseDateKey(date), locale),
    wholeMonth: (date: string) => formatMonthForLocale(date, locale),
  };
}
