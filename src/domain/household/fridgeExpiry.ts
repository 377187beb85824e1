import type { Translate } from '@/i18n';
import { clock } from '@/platform/clock';

const DAY_MS = 86_400_000;

/**
 * In spans of 24 hours, which are calendar days where the date is the first moment of one. Null without a readable date;
 * a day alone begins at midnight in UTC.
 */
export function getDaysRemaining(date: string | null | undefined, now = clock.now()): number | null {
  const at = new Date(date?.replace(' ', 'T') || Number.NaN).getTime();
  // Never -0, which no text and no comparison by identity takes for 0.
  return Number.isNaN(at) ? null : Math.ceil((at - now) / DAY_MS) + 0;
}

export function expiryLabel(days: number | null, t: Translate): string {
  if (days === null) return t('fridge.item.no_expiry');
  if (days < 0) return t('fridge.item.expired_days', { days: -days });
  if (days === 0) return t('fridge.item.expires_today');
  return days === 1 ? t('fridge.item.expires_tomorrow') : t('fridge.item.expires_in_days', { days });
}
