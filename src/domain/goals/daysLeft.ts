import type { Translate } from '@/i18n';
import { clock } from '@/platform/clock';

const DAY_MS = 86_400_000;

/** How many days of the device's calendar lie between today and the moment; below 0 it is past. */
export function daysUntil(moment: string): number {
  const day = (date: Date) => date.setHours(0, 0, 0, 0);
  // Rounded, as a day may have 23 or 25 hours.
  return Math.round((day(new Date(moment)) - day(new Date(clock.now()))) / DAY_MS);
}

export function daysLeftText(days: number, t: Translate): string {
  if (days === 0) return t('projects.due_today');
  return days > 0 ? t('projects.days_left', { count: days }) : t('projects.days_overdue', { count: -days });
}
