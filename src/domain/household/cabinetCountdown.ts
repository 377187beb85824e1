import { sortedBy } from '@/domain/records/sortedBy';
import { getUserTimezone } from '@/domain/time/userTimezone';
import type { Translate } from '@/i18n';
import type { CabinetItem } from './cabinetItem';
import { calendarDaysBetween } from './calendarDaysBetween';
import { getDaysRemaining } from './fridgeExpiry';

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

export function getDepletionDays(item: Lasting, now: number, zone = getUserTimezone()): number | null {
  const total = getDepletionTotalDays(item);
  const start =
    item.consumptionStartDate ?? item.openedDate ?? item.purchaseDate ?? item.addedAt ?? item.createdAt;
  const elapsed = total === null ? null : calendarDaysBetween(start, now, zone);
  return total === null || elapsed === null ? null : total - elapsed;
}

/** The nearer end of an item, and how urgent both make it. */
export function getCabinetState(
  item: Lasting,
  now: number,
  zone = getUserTimezone(),
): { countdown: CabinetCountdown | null; urgency: CabinetUrgency } {
  const depletion = getDepletionDays(item, now, zone) ?? Number.POSITIVE_INFINITY;
  const expiry = getDaysRemaining(item.expiryDate, now, zone) ?? Number.POSITIVE_INFINITY;
  const days = Math.min(depletion, expiry);
  const isLow = depletion <= (getDepletionTotalDays(item) ?? 0) * 0.1 || expiry <= CABINET_SOON_DAYS;
  return {
    countdown: Number.isFinite(days) ? { kind: depletion === days ? 'deplete' : 'expire', days } : null,
    urgency: depletion <= 0 || expiry < 0 ? 'critical' : isLow ? 'low' : 'fresh',
  };
}

export const getCabinetCountdown = (item: Lasting, now: number, zone?: string): CabinetCountdown | null =>
  getCabinetState(item, now, zone).countdown;

export const getItemUrgency = (item: Lasting, now: number): CabinetUrgency =>
  getCabinetState(item, now).urgency;

/** The nearest end first, and what has none last. */
export const byCountdown = <Item extends { id: number }>(
  items: readonly Item[],
  countdownOf: (item: Item) => CabinetCountdown | null | undefined,
): Item[] => sortedBy(items, (item) => [countdownOf(item)?.days ?? Number.POSITIVE_INFINITY]);

export function countdownText({ kind, days }: CabinetCountdown, t: Translate): string {
  const texts = TEXTS[kind];
  return days > 0 ? t(texts.ahead, { days, count: days }) : t(days === 0 ? texts.today : texts.over);
}

const TEXTS = {
  deplete: {
    over: 'cabinet.item.depleted',
    today: 'cabinet.item.depletes_today',
    ahead: 'cabinet.item.depletes_in_days',
  },
  expire: {
    over: 'cabinet.item.expired',
    today: 'cabinet.item.expires_today',
    ahead: 'cabinet.item.expires_in_days',
  },
} as const;
