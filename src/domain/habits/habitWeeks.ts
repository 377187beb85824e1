import { addDaysToKey, daysBetween, daysFrom, getWeekDates, mondayOf } from '@/domain/calendar/dateKeys';
import { twoDigits } from '@/domain/time/wallTime';
import type { HabitDayKey } from './habitDay';

/**
 * A week from Monday to Sunday as YYYY-WW. Week 1 holds 1 January, and a week that belongs to two years is called by the
 * later one, so that each has one name.
 */
export type HabitWeek = string;

export function weekOf(day: HabitDayKey): HabitWeek {
  const sunday = addDaysToKey(mondayOf(day), 6);
  const year = sunday.slice(0, 4);
  return `${year}-${twoDigits(Math.floor(daysBetween(firstMonday(year), sunday) / 7) + 1)}`;
}

export function daysOfWeek(week: HabitWeek): HabitDayKey[] {
  const [year = '', number] = week.split('-');
  return daysFrom(addDaysToKey(firstMonday(year), 7 * (Number(number) - 1)), 7);
}

/** The week before or after, but none that has not begun yet. */
export function weekBeside(week: HabitWeek, step: -1 | 1, today: HabitDayKey): HabitWeek {
  const monday = addDaysToKey(daysOfWeek(week)[0] ?? today, 7 * step);
  return monday > today ? week : weekOf(monday);
}

const firstMonday = (year: string): HabitDayKey => getWeekDates(`${year}-01-01`)[0] as HabitDayKey;
