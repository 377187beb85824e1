import { formatMediumDate, formatShortDate as formatYearlessDate } from '@/domain/time/dateTexts';
import type { Translate } from '@/i18n';
import { clock } from '@/platform/clock';
import { calculateNextBillingDate } from './billingDates';
import type { TrackedSubscription } from './subscription';

/** When a bill is charged next; `days` as `safeDaysUntilBilling` counts them. */
export function formatNextCharge(
  bill: Pick<TrackedSubscription, 'startDate' | 'billingCycle'>,
  days: number,
  t: Translate,
  locale: string,
): string {
  if (days <= 0) return t('subscription.countdown.today');
  if (days === 1) return t('subscription.countdown.tomorrow');
  if (days <= 31) return t('subscription.countdown.days', { days });
  return formatShortDate(calculateNextBillingDate(bill), locale);
}

/** The year only where it is not this one. */
export function formatShortDate(date: Date, locale: string): string {
  const isThisYear = date.getFullYear() === new Date(clock.now()).getFullYear();
  return isThisYear ? formatYearlessDate(date, locale) : formatMediumDate(date, locale);
}
