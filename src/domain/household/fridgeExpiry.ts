import { getUserTimezone } from '@/domain/time/userTimezone';
import type { Translate } from '@/i18n';
import { clock } from '@/platform/clock';
import { calendarDaysBetween } from './calendarDaysBetween';

/** By the calendar of the user's zone, which the service names; below 0 it is over, and null without a readable date. */
export const getDaysRemaining = (
  date: string | null | undefined,
  now = clock.now(),
  zone = getUserTimezone(),
): number | null => calendarDaysBetween(now, date, zone);

export function expiryLabel(days: number | null, t: Translate): string {
  if (days === null) return t('fridge.item.no_expiry');
  if (days < 0) return t('fridge.item.expired_days', { days: -days, count: -days });
  if (days === 0) return t('fridge.item.expires_today');
  return days === 1 ? t('fridge.item.expires_tomorrow') : t('fridge.item.expires_in_days', { days });
}
