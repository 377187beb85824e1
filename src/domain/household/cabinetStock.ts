import { byCountdown, getCabinetState } from './cabinetCountdown';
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
  const states = new Map(active.map((item) => [item, getCabinetState(item, now)]));
  const those = (list: CabinetItem[], wanted: string) =>
    list.filter((item) => states.get(item)?.urgency === wanted);
  const shown = byCountdown(
    (urgency ? those(active, urgency) : active).filter((item) => !isInCategory || isInCategory(item)),
    (item) => states.get(item)?.countdown,
  );
  return {
    active,
    low: those(active, 'low').length,
    critical: those(active, 'critical').length,
    attention: [...those(shown, 'critical'), ...those(shown, 'low')],
    fresh: those(shown, 'fresh'),
  };
}
