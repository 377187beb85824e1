import { useState } from 'react';
import {
  type CalendarPlace,
  type CalendarViewMode,
  switchView,
  turnPage,
} from '@/domain/calendar/calendarPlace';
import { getTodayString } from '@/domain/calendar/dateKeys';

/** Where somebody is in the calendar, and how they get around; it opens on today. */
export function useCalendarPlace() {
  const [place, setPlace] = useState<CalendarPlace>(() => {
    const today = getTodayString();
    return { mode: 'day', selectedDate: today, currentMonth: today };
  });
  return {
    ...place,
    switchTo: (mode: CalendarViewMode) => setPlace((last) => switchView(last, mode)),
    turnBy: (pages: number) => setPlace((last) => turnPage(last, pages)),
    selectDate: (selectedDate: string) => setPlace((last) => ({ ...last, selectedDate })),
    showMonth: (currentMonth: string) => setPlace((last) => ({ ...last, currentMonth })),
    openDay: (selectedDate: string) => setPlace((last) => ({ ...last, selectedDate, mode: 'day' })),
  };
}

export type CalendarNavigation = ReturnType<typeof useCalendarPlace>;
