/*
 * Adds up the charges of all bills in one currency, for a window of twelve calendar months and for
 * all time. Each ledger hands over runs of equal charges, which are counted whole for `allTime`
 * and `saved` but walked month by month for the window. Months are plain numbers, year times 12
 * plus month, so that steps and comparisons cross the new year without special care. The lists are
 * sorted once, after the last bill has been added.
 */
import { clock } from '@/platform/clock';
import { wallTime } from './charges';
import { convertCurrency } from './currencies';
import type { SubscriptionEvent, TrackedSubscription } from './subscription';
import { chargesOf } from './subscriptionLedger';

/** This month and those before it. */
export const STATS_WINDOW_MONTHS = 12;

/** What a bill or a category cost in these months. */
export interface StatsShare<Item> {
  key: string;
  item: Item;
  amount: number;
}

/** All amounts are in one currency. */
export interface SubscriptionStats {
  /** The oldest first. */
  months: { start: Date; spent: number }[];
  windowTotal: number;
  thisYear: number;
  allTime: number;
  saved: number;
  /** The largest first; null stands for none. */
  byCategory: StatsShare<string | null>[];
  bySubscription: StatsShare<TrackedSubscription>[];
}

/** What the bills really cost, by their ledgers; `eventsById` has the history of each. */
export function buildSubscriptionStats(
  bills: readonly TrackedSubscription[],
  eventsById: Readonly<Record<string, readonly SubscriptionEvent[]>>,
  currency: string,
  now: Date = new Date(clock.now()),
): SubscriptionStats {
  // In March 2025 this is 24302, `january` is 24300 and `firstMonth` is 24291, which is April
  // 2024.
  const thisMonth = now.getFullYear() * 12 + now.getMonth();
  const january = thisMonth - now.getMonth();
  const firstMonth = thisMonth - STATS_WINDOW_MONTHS + 1;
  const nowWall = wallTime(now);
  // The Date constructor takes months below zero: in March the first place asks for month -9,
  // which is April of the year before.
  const months = Array.from({ length: STATS_WINDOW_MONTHS }, (_, place) => ({
    start: new Date(now.getFullYear(), now.getMonth() - STATS_WINDOW_MONTHS + 1 + place, 1),
    spent: 0,
  }));
  const stats: SubscriptionStats = {
    months,
    windowTotal: 0,
    thisYear: 0,
    allTime: 0,
    saved: 0,
    byCategory: [],
    bySubscription: [],
  };
  for (const bill of bills) {
    // One rate serves every charge of the bill, old or new.
    const rate = convertCurrency(1, bill.currency, currency);
    let amount = 0;
    for (const run of chargesOf(bill, eventsById[bill.id] ?? [], nowWall).charges) {
      const value = run.amount * rate;
      // An unpaid run counts as saved over its whole length and must not reach the totals below.
      if (!run.paid) {
        stats.saved += value * run.count;
        continue;
      }
      stats.allTime += value * run.count;
      // The window holds all of this year.
      for (let last = run.month + (run.count - 1) * run.every; last >= run.month; last -= run.every) {
        // The walk goes backwards so that it can stop at the first month before the window. A run
        // from 24289, every 3 months, 5 times, fills places 10, 7, 4 and 1 and stops at -2.
        const month = months[last - firstMonth];
        if (!month) break;
        month.spent += value;
        amount += value;
        if (last >= january) stats.thisYear += value;
      }
    }
    // A bill without cost in the window is left out of both lists, though `allTime` and `saved`
    // already hold its older charges.
    if (amount <= 0) continue;
    stats.windowTotal += amount;
    stats.bySubscription.push({ key: `${bill.id}`, item: bill, amount });
    // An empty category becomes null, so that it shares one entry with bills that have none.
    addTo(stats.byCategory, bill.category || null, amount);
  }
  stats.byCategory.sort(byAmount);
  stats.bySubscription.sort(byAmount);
  return stats;
}

function addTo(shares: StatsShare<string | null>[], category: string | null, amount: number): void {
  const share = shares.find(({ item }) => item === category);
  if (share) share.amount += amount;
  else shares.push({ key: category ?? 'none', item: category, amount });
}

const byAmount = (a: { amount: number }, b: { amount: number }) => b.amount - a.amount;
