import { byCountdown, getItemUrgency } from './cabinetCountdown';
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
  const active = items.filter(({ status }) => status === 'active');
  const urgencies = new Map(active.map((item) => [item, getItemUrgency(item, now)]));
  const shown = byCountdown(
    active.filter(
      (item) => (!isInCategory || isInCategory(item)) && (!urgency || urgencies.get(item) === urgency),
    ),
    now,
  );
  const those = (list: CabinetItem[], wanted: string) =>
    list.filter((item) => urgencies.get(item) === wanted);
  return {
    active,
    low: those(active, 'low').length,
    critical: those(active, 'critical').length,
    attention: [...those(shown, 'critical'), ...those(shown, 'low')],
    fresh: those(shown, 'fresh'),
  };
}
