import { toDayKey } from '@/domain/time/wallTime';
import { dateOfWall, firstCharge, firstChargeAfter, wallTime } from './charges';
import type { SubscriptionCancellation, TrackedSubscription } from './subscription';

export const startOfDay = (date: Date): Date => new Date(date.getFullYear(), date.getMonth(), date.getDate());

/** The day of the first charge after a day; without one, that day. */
export function chargeDayAfter(
  day: Date,
  { startDate, billingCycle }: Pick<TrackedSubscription, 'startDate' | 'billingCycle'>,
): Date {
  const start = startOfDay(dateOfWall(firstCharge(startDate).at));
  const charge = firstChargeAfter(wallTime(day), firstCharge(start), billingCycle);
  return charge && !Number.isNaN(charge.at) ? dateOfWall(charge.at) : day;
}

/** Nobody has paid for more than two years ahead. */
export const latestEnd = (cancelledOn: Date): Date =>
  new Date(cancelledOn.getFullYear() + 2, cancelledOn.getMonth(), cancelledOn.getDate());

/** Of an earlier day nobody knows the hour: noon lies in that day in most time zones. */
export function cancellationOf(cancelledOn: Date, endsOn: Date, now: Date): SubscriptionCancellation {
  const isToday = toDayKey(cancelledOn) === toDayKey(now);
  const noon = new Date(cancelledOn);
  noon.setHours(12);
  return { cancelledAt: (isToday ? now : noon).toISOString(), endsAt: toDayKey(endsOn) };
}
