import { sortedBy } from '@/domain/records/sortedBy';
import { getUserTimezone } from '@/domain/time/userTimezone';
import { getDaysRemaining } from './fridgeExpiry';
import type { FridgeItem } from './fridgeItem';

/** So many days ahead, food should be eaten soon. */
const EXPIRING_DAYS = 3;

export interface FridgeFilter {
  category: string | null;
  urgency: 'expiring' | 'expired' | null;
}

/** What the fridge shows: the counters of all that is there, and what passes the filter, the first to eat first. */
export function fridgeStock(items: readonly FridgeItem[], { category, urgency }: FridgeFilter, now: number) {
  const zone = getUserTimezone();
  const daysOf = new Map<FridgeItem, number>();
  const categoryCounts = new Map<string, number>();
  const all = { expired: [] as FridgeItem[], expiring: [] as FridgeItem[], fresh: [] as FridgeItem[] };
  for (const item of items) {
    const days = getDaysRemaining(item.expiryDate, now, zone) ?? Number.POSITIVE_INFINITY;
    daysOf.set(item, days);
    categoryCounts.set(item.category, (categoryCounts.get(item.category) ?? 0) + 1);
    all[days < 0 ? 'expired' : days <= EXPIRING_DAYS ? 'expiring' : 'fresh'].push(item);
  }
  const shown = (state: keyof typeof all) =>
    sortedBy(
      all[state].filter(
        (item) => (!category || item.category === category) && (!urgency || state === urgency),
      ),
      (item) => [daysOf.get(item) ?? 0],
    );
  return {
    expired: all.expired.length,
    expiring: all.expiring.length,
    categoryCounts,
    attention: [...shown('expired'), ...shown('expiring')],
    fresh: shown('fresh'),
  };
}
