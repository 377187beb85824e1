import { getUserTimezone } from '@/domain/time/userTimezone';
import { byCountdown, type CabinetCountdown, type CabinetUrgency, getCabinetState } from './cabinetCountdown';
import type { CabinetItem } from './cabinetItem';

export interface CabinetFilter {
  /** An item's `categoryId` may be an older name of the same category. */
  isInCategory: ((item: CabinetItem) => boolean) | null;
  urgency: 'low' | 'critical' | null;
}

/** What the cabinet shows: the counters of all that is there, and what passes the filter, the most urgent first. */
export function cabinetStock(
  items: readonly CabinetItem[],
  { isInCategory, urgency }: CabinetFilter,
  now: number,
) {
  const zone = getUserTimezone();
  const active = items.filter(({ status }) => status === 'active');
  const countdowns = new Map<CabinetItem, CabinetCountdown | null>();
  const all: Record<CabinetUrgency, CabinetItem[]> = { critical: [], low: [], fresh: [] };
  for (const item of active) {
    const state = getCabinetState(item, now, zone);
    countdowns.set(item, state.countdown);
    all[state.urgency].push(item);
  }
  const shown = (state: CabinetUrgency) =>
    byCountdown(
      all[state].filter((item) => (!urgency || state === urgency) && (!isInCategory || isInCategory(item))),
      (item) => countdowns.get(item),
    );
  return {
    active,
    low: all.low.length,
    critical: all.critical.length,
    attention: [...shown('critical'), ...shown('low')],
    fresh: shown('fresh'),
  };
}
