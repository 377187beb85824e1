import { safeDaysUntilBilling } from './billingDates';
import type { TrackedSubscription } from './subscription';
import { monthlyCostIn } from './subscriptionCosts';

/** Today and the days that the rail shows after it. */
export const RAIL_DAYS = 31;

/** One bill's logo on the rail of the next charges. */
export interface RenewalMarker {
  item: TrackedSubscription;
  /** Until the charge. */
  days: number;
  /** The diameter: the dearer, the larger. */
  size: number;
  /** Of its centre, from the rail's left end. */
  x: number;
  /** 0 is the lowest of three. */
  lane: number;
}

const LANES = 3;
const GAP = 4;
const SMALLEST = 24;
const GROWS_BY = 12;

/** Places the charges of the next days on a rail of this width, so that their logos cover each other as little as can be. */
export function renewalMarkers(
  bills: readonly TrackedSubscription[],
  currency: string,
  width: number,
): RenewalMarker[] {
  const due = bills
    .filter(({ isActive }) => isActive)
    .map((item) => ({ item, days: safeDaysUntilBilling(item), cost: monthlyCostIn(item, currency) }))
    .filter(({ days }) => days <= RAIL_DAYS)
    .sort((a, b) => a.days - b.days || b.cost - a.cost);
  const most = Math.max(0.0001, ...due.map(({ cost }) => cost));
  /** How far each lane is taken. */
  const ends: number[] = [];
  return due.map(({ item, days, cost }) => {
    const size = Math.round(SMALLEST + GROWS_BY * Math.sqrt(cost / most));
    const x = Math.min(width - size / 2, Math.max(size / 2, (days / RAIL_DAYS) * width));
    const free = ends.findIndex((end) => end + GAP <= x - size / 2);
    const lane = free >= 0 ? free : ends.length < LANES ? ends.length : ends.indexOf(Math.min(...ends));
    ends[lane] = x + size / 2;
    return { item, days, size, x, lane };
  });
}
