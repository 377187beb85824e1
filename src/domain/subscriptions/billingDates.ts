import { readDate } from '@/domain/time/wallTime';
import { clock } from '@/platform/clock';
import type { BillingCycle, TrackedSubscription } from './subscription';

type Billing = Pick<TrackedSubscription, 'startDate' | 'billingCycle'>;

/** A renewal within this many days is urgent. */
export const URGENT_DAYS = 3;

const DAY_MS = 86_400_000;

/** A cycle's next charge after one, on the device's calendar; null for what is paid only once. */
export function nextCharge(charge: Date, cycle: BillingCycle): Date | null {
  return cycle === 'once' ? null : addMonths(charge, cycle === 'yearly' ? 12 : 1);
}

/**
 * The first charge after now; of a single purchase its own day. From one charge to the next, so a bill of the 31st that has
 * once been charged on the 28th stays there.
 */
export function rollToNextBillingDate(start: string | Date, cycle: BillingCycle): Date {
  const now = clock.now();
  let date = typeof start === 'string' ? readDate(start) : start;
  while (date.getTime() <= now) {
    const next = nextCharge(date, cycle);
    if (!next) return date;
    date = next;
  }
  return date;
}

export const calculateNextBillingDate = ({ startDate, billingCycle }: Billing): Date =>
  rollToNextBillingDate(startDate, billingCycle);

/** Begun days count as whole ones; of a single purchase there is no next charge. */
export function getDaysUntilNextBilling(bill: Billing): number {
  if (bill.billingCycle === 'once') return Number.POSITIVE_INFINITY;
  return Math.ceil((calculateNextBillingDate(bill).getTime() - clock.now()) / DAY_MS);
}

/** The same to sort by: bills without a next charge come after all others. */
export function safeDaysUntilBilling(bill: Billing): number {
  const days = getDaysUntilNextBilling(bill);
  return Number.isFinite(days) ? Math.max(0, days) : Number.MAX_SAFE_INTEGER;
}

/** A day that the month lacks becomes its last one. */
function addMonths(date: Date, months: number): Date {
  const moved = new Date(date);
  moved.setDate(1);
  moved.setMonth(moved.getMonth() + months);
  const lastDay = new Date(moved.getFullYear(), moved.getMonth() + 1, 0).getDate();
  moved.setDate(Math.min(date.getDate(), lastDay));
  return moved;
}
