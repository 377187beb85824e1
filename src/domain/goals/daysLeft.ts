import { daysBetween } from '@/domain/calendar/dateKeys';
import { chosenDay } from '@/domain/time/chosenDay';
import { toDayKey } from '@/domain/time/wallTime';
import type { Translate } from '@/i18n';

/** How many days of the calendar lie between today and a chosen day; below 0 it is past. */
export const daysUntil = (moment: string, today: string): number =>
  daysBetween(today, toDayKey(chosenDay(moment) ?? new Date(moment)));

export function daysLeftText(days: number, t: Translate): string {
  if (days === 0) return t('projects.due_today');
  return days > 0 ? t('projects.days_left', { count: days }) : t('projects.days_overdue', { count: -days });
}
