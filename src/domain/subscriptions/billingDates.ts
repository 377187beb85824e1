import { getDeviceTimezone } from '@/domain/time/userTimezone';
import { readDate } from '@/domain/time/wallTime';
import { zoneClock } from '@/domain/time/zoneClock';
import { clock } from '@/platform/clock';
import { type Charge, DAY_MS, dateOfWall, firstCharge, firstChargeAfter } from './charges';
import type { BillingCycle, TrackedSubscription } from './subscription';

type Billing = Pick<TrackedSubscription, 'startDate' | 'billingCycle'>;

/** A renewal within this many days is urgent. */
export const URGENT_DAYS = 3;

/** The first charge after now; of a single purchase its own day. */
export function rollToNextBillingDate(start: string | Date, cycle: BillingCycle): Date {
  const next = chargeAfterNow(start, cycle);
  if (next) return dateOfWall(next.at);
  return typeof start === 'string' ? readDate(start) : start;
}

export const calculateNextBillingDate = ({ startDate, billingCycle }: Billing): Date =>
  rollToNextBillingDate(startDate, billingCycle);

/** Begun days count as whole ones; of a single purchase there is no next charge. */
export function getDaysUntilNextBilling({ startDate, billingCycle }: Billing): number {
  if (billingCycle === 'once') return Number.POSITIVE_INFINITY;
  const next = chargeAfterNow(startDate, billingCycle);
  return next ? Math.ceil((next.at - wallNow()) / DAY_MS) : Number.NaN;
}

/** The same to sort by: bills without a next charge come after all others. */
export function safeDaysUntilBilling(bill: Billing): number {
  const days = getDaysUntilNextBilling(bill);
  return Number.isFinite(days) ? Math.max(0, days) : Number.MAX_SAFE_INTEGER;
}

const chargeAfterNow = (start: string | Date, cycle: BillingCycle): Charge | null =>
  firstChargeAfter(wallNow(), firstCharge(start), cycle);

/** `wallTime` of now: each bill asks for it, and the device's clock answers slowly. */
const wallNow = () => zoneClock(clock.now(), getDeviceTimezone()).getTime();
