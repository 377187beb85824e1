import { sortedBy } from '@/domain/records/sortedBy';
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
  const daysOf = new Map(items.map((item) => [item, getDaysRemaining(item.expiryDate, now)]));
  const stateOf = (item: FridgeItem) => {
    const days = daysOf.get(item) ?? Number.POSITIVE_INFINITY;
    return days < 0 ? 'expired' : days <= EXPIRING_DAYS ? 'expiring' : 'fresh';
  };
  const categoryCounts = new Map<string, number>();
  for (const item of items) categoryCounts.set(item.category, (categoryCounts.get(item.category) ?? 0) + 1);
  const shown = sortedBy(
    items.filter(
      (item) => (!category || item.category === category) && (!urgency || stateOf(item) === urgency),
    ),
    (item) => [daysOf.get(item) ?? Number.POSITIVE_INFINITY],
  );
  return {
    expired: items.filter((item) => stateOf(item) === 'expired').length,
    expiring: items.filter((item) => stateOf(item) === 'expiring').length,
    categoryCounts,
    attention: shown.filter((item) => stateOf(item) !== 'fresh'),
    fresh: shown.filter((item) => stateOf(item) === 'fresh'),
  };
}
