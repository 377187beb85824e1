import { useState } from 'react';
import {
  type CalendarPlace,
  type CalendarViewMode,
  switchView,
  turnPage,
} from '@/domain/calendar/calendarPlace';
import { useToday } from './useToday';

/** Where somebody is in the calendar, and how they get around; it opens on today, and stays there over midnight. */
export function useCalendarPlace() {
  const today = useToday();
  const [lastToday, setLastToday] = useState(today);
  const [place, setPlace] = useState<CalendarPlace>({
    mode: 'day',
    selectedDate: today,
    currentMonth: today,
  });
  if (today !== lastToday) {
    setLastToday(today);
    setPlace((last) => (last.selectedDate === lastToday ? { ...last, selectedDate: today } : last));
  }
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
