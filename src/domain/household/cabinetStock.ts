import { isNamed } from '@/domain/records/recordWrites';
import { getUserTimezone } from '@/domain/time/userTimezone';
import { byCountdown, type CabinetCountdown, type CabinetUrgency, getCabinetState } from './cabinetCountdown';
import type { CabinetCategory, CabinetItem } from './cabinetItem';

export interface CabinetFilter {
  category: CabinetCategory | undefined;
  urgency: 'low' | 'critical' | null;
}

/** An item may still name its category as this device did before the service knew it; null names none. */
export const namesCategory = (id: number | null, category: CabinetCategory): boolean =>
  id !== null && isNamed(id, category);

/** What the cabinet shows: the counters of all that is there, and what passes the filter, the most urgent first. */
export function cabinetStock(
  items: readonly CabinetItem[],
  { category, urgency }: CabinetFilter,
  now: number,
) {
  const zone = getUserTimezone();
  const active = items.filter(({ status }) => status === 'active');
  const countdowns = new Map<CabinetItem, CabinetCountdown | null>();
  const idCounts = new Map<number | null, number>();
  const all: Record<CabinetUrgency, CabinetItem[]> = { critical: [], low: [], fresh: [] };
  for (const item of active) {
    const state = getCabinetState(item, now, zone);
    countdowns.set(item, state.countdown);
    idCounts.set(item.categoryId, (idCounts.get(item.categoryId) ?? 0) + 1);
    all[state.urgency].push(item);
  }
  const shown = (state: CabinetUrgency) =>
    byCountdown(
      all[state].filter(
        (item) => (!urgency || state === urgency) && (!category || namesCategory(item.categoryId, category)),
      ),
      (item) => countdowns.get(item),
    );
  return {
    total: active.length,
    countIn: (category: CabinetCategory) =>
      [...idCounts].reduce((sum, [id, count]) => sum + (namesCategory(id, category) ? count : 0), 0),
    low: all.low.length,
    critical: all.critical.length,
    attention: [...shown('critical'), ...shown('low')],
    fresh: shown('fresh'),
  };
}
