import { addDaysToKey } from './dateKeys';
import { firstOfMonth, isSameMonth, navigateToMonth } from './months';

export const VIEW_MODES = ['agenda', 'day', '3day', 'week', 'month'] as const;
export type CalendarViewMode = (typeof VIEW_MODES)[number];

/** Where somebody is in the calendar. */
export interface CalendarPlace {
  mode: CalendarViewMode;
  selectedDate: string;
  /** Any day of the month that the month's view shows; its selected day may lie in another one. */
  currentMonth: string;
}

/** The other view shows what the last one has led to. */
export function switchView(place: CalendarPlace, mode: CalendarViewMode): CalendarPlace {
  const { selectedDate, currentMonth } = place;
  if (mode === place.mode || isSameMonth(selectedDate, currentMonth)) return { ...place, mode };
  if (mode === 'month') return { ...place, mode, currentMonth: firstOfMonth(selectedDate) };
  return place.mode === 'month'
    ? { ...place, mode, selectedDate: firstOfMonth(currentMonth) }
    : { ...place, mode };
}

/** One month, week or day further, or back. */
export function turnPage(place: CalendarPlace, by: number): CalendarPlace {
  if (place.mode === 'month') return { ...place, currentMonth: navigateToMonth(place.currentMonth, by) };
  return { ...place, selectedDate: addDaysToKey(place.selectedDate, by * PAGE_DAYS[place.mode]) };
}

const PAGE_DAYS = { agenda: 1, day: 1, '3day': 3, week: 7 };

/** The days that a timeline shows. */
export function shownDays({ mode, selectedDate }: CalendarPlace, week: string[]): string[] {
  if (mode === 'week') return week;
  return mode === '3day' ? [0, 1, 2].map((days) => addDaysToKey(selectedDate, days)) : [selectedDate];
}
