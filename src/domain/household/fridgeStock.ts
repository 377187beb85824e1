import { byAge } from '@/domain/records/sortedBy';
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
  const byDays = new Map<number, FridgeItem[]>();
  const categoryCounts = new Map<string, number>();
  for (const item of items) {
    const days = getDaysRemaining(item.expiryDate, now, zone) ?? Number.POSITIVE_INFINITY;
    const alike = byDays.get(days);
    if (alike) alike.push(item);
    else byDays.set(days, [item]);
    categoryCounts.set(item.category, (categoryCounts.get(item.category) ?? 0) + 1);
  }
  const all = { expired: [] as FridgeItem[], expiring: [] as FridgeItem[], fresh: [] as FridgeItem[] };
  // Much food has the same days left: that is less to compare than all with all.
  for (const days of [...byDays.keys()].sort((a, b) => a - b)) {
    const state = days < 0 ? 'expired' : days <= EXPIRING_DAYS ? 'expiring' : 'fresh';
    all[state].push(...(byDays.get(days) ?? []).sort(byAge));
  }
  const shown = (state: keyof typeof all) =>
    all[state].filter((item) => (!category || item.category === category) && (!urgency || state === urgency));
  return {
    expired: all.expired.length,
    expiring: all.expiring.length,
    categoryCounts,
    attention: [...shown('expired'), ...shown('expiring')],
    fresh: shown('fresh'),
  };
}
