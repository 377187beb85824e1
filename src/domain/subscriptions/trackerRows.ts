/*
 * Splits the bills into active and cancelled ones, sorts each group by its own keys and turns them
 * into rows, with the folder between them.
 */
import { sortedBy } from '@/domain/records/sortedBy';
import { safeDaysUntilBilling } from './billingDates';
import type { TrackedSubscription } from './subscription';

export type TrackerListRow =
  | { kind: 'item'; key: string; item: TrackedSubscription; isFirst: boolean; isLast: boolean }
  | { kind: 'paused-folder'; key: string; items: TrackedSubscription[] };

/** The list of bills: those that go on by their next charge, then a folder of the cancelled ones. */
export function trackerRows(bills: readonly TrackedSubscription[], isFolderOpen: boolean): TrackerListRow[] {
  // The second key decides between bills due on the same day; its minus sign puts the newest
  // first.
  const active = sortedBy(
    bills.filter(({ isActive }) => isActive),
    (bill) => [safeDaysUntilBilling(bill), -Date.parse(bill.createdAt)],
  );
  const items = sortedBy(
    bills.filter(({ isActive }) => !isActive),
    ({ updatedAt }) => [-Date.parse(updatedAt)],
  );
  if (items.length === 0) return rowsOf(active);
  // The folder row carries its bills even while closed; opening it adds their own rows below.
  const folder = { kind: 'paused-folder', key: 'paused-folder', items } as const;
  return [...rowsOf(active), folder, ...(isFolderOpen ? rowsOf(items) : [])];
}

/**
 * First and last are counted within one group, so an open folder's rows begin and end anew.
 */
const rowsOf = (bills: readonly TrackedSubscription[]): TrackerListRow[] =>
  bills.map((item, place) => ({
    kind: 'item',
    key: `item-${item.clientId ?? item.id}`,
    item,
    isFirst: place === 0,
    isLast: place === bills.length - 1,
  }));
