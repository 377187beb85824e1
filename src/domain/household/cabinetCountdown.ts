import { sortedBy } from '@/domain/records/sortedBy';
import type { CabinetItem } from './cabinetItem';
import { getDaysRemaining } from './fridgeExpiry';

const DAY_MS = 86_400_000;

/** So many days ahead, an expiry or an end is near. */
export const CABINET_SOON_DAYS = 7;

/** The nearer of an item's two ends; 0 is today, and below that it is over. */
export interface CabinetCountdown {
  kind: 'deplete' | 'expire';
  days: number;
}

/** "critical": used up or expired by now. */
export type CabinetUrgency = 'critical' | 'low' | 'fresh';

type Lasting = Pick<CabinetItem, 'quantity' | 'consumptionDays' | 'expiryDate'> &
  Partial<
    Pick<CabinetItem, 'consumptionStartDate' | 'openedDate' | 'purchaseDate' | 'addedAt' | 'createdAt'>
  >;

/** How long all units last together. */
export const getDepletionTotalDays = ({ consumptionDays, quantity }: Lasting): number | null =>
  consumptionDays && consumptionDays > 0 ? consumptionDays * Math.max(1, quantity || 1) : null;

export function getDepletionDays(item: Lasting, now: number): number | null {
  const total = getDepletionTotalDays(item);
  const start =
    item.consumptionStartDate ?? item.openedDate ?? item.purchaseDate ?? item.addedAt ?? item.createdAt;
  const elapsed = Math.floor((now - new Date(start || Number.NaN).getTime()) / DAY_MS);
  return total === null || Number.isNaN(elapsed) ? null : total - elapsed;
}

export function getCabinetCountdown(item: Lasting, now: number): CabinetCountdown | null {
  const depletion = getDepletionDays(item, now);
  const expiry = getDaysRemaining(item.expiryDate, now);
  if (depletion !== null && (expiry === null || depletion <= expiry))
    return { kind: 'deplete', days: depletion };
  return expiry === null ? null : { kind: 'expire', days: expiry };
}

export function getItemUrgency(item: Lasting, now: number): CabinetUrgency {
  const depletion = getDepletionDays(item, now) ?? Number.POSITIVE_INFINITY;
  const expiry = getDaysRemaining(item.expiryDate, now) ?? Number.POSITIVE_INFINITY;
  if (depletion <= 0 || expiry < 0) return 'critical';
  const isLow = depletion <= (getDepletionTotalDays(item) ?? 0) * 0.1 || expiry <= CABINET_SOON_DAYS;
  return isLow ? 'low' : 'fresh';
}

/** The nearest end first, and what has none last. */
export const byCountdown = <Item extends Lasting & { id: number }>(
  items: readonly Item[],
  now: number,
): Item[] => sortedBy(items, (item) => [getCabinetCountdown(item, now)?.days ?? Number.POSITIVE_INFINITY]);
