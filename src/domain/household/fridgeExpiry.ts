import type { Translate } from '@/i18n';
import { clock } from '@/platform/clock';

/** In spans of 24 hours from now; NaN for a text that is no date. A day alone ends at its midnight in UTC. */
export const daysUntilExpiry = (date: string): number =>
  Math.ceil((new Date(date.replace(' ', 'T')).getTime() - clock.now()) / 86_400_000);

export function expiryLabel(days: number, t: Translate): string {
  if (Number.isNaN(days)) return t('fridge.item.no_expiry');
  if (days < 0) return t('fridge.item.expired_days', { days: -days });
  if (days === 0) return t('fridge.item.expires_today');
  return days === 1 ? t('fridge.item.expires_tomorrow') : t('fridge.item.expires_in_days', { days });
}
