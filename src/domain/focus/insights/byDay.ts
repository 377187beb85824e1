import { dateKeyOf } from '@/domain/calendar/dateKeys';
import { getDeviceTimezone } from '@/domain/time/userTimezone';
import type { Period } from './periods';

const HOUR_MS = 3_600_000;

export interface Timed<Item> {
  item: Item;
  /** On the device's clock. */
  hour: number;
}

type Days<Item> = ReadonlyMap<string, readonly Timed<Item>[]>;

/**
 * Sorts a list by the device's calendar days. Many cards look through the same list, and reading its times is the slow
 * part of that, so each list is sorted once, for as long as somebody holds it and nobody travels.
 */
export function sorterByDay<Item extends object>(timeOf: (item: Item) => string | null) {
  const known = new WeakMap<readonly Item[], { zone: string; days: Days<Item> }>();
  return (list: readonly Item[]): Days<Item> => {
    const zone = getDeviceTimezone();
    const held = known.get(list);
    if (held?.zone === zone) return held.days;
    const byNumber = new Map<number, Timed<Item>[]>();
    for (const item of list) {
      const date = new Date(timeOf(item) ?? Number.NaN);
      if (Number.isNaN(date.getTime())) continue;
      // Each getter of the device's time costs a phone as much as all the rest of this.
      const hours = Math.floor((date.getTime() - date.getTimezoneOffset() * 60_000) / HOUR_MS);
      const day = Math.floor(hours / 24);
      const timed = { item, hour: hours - day * 24 };
      const others = byNumber.get(day);
      if (others) others.push(timed);
      else byNumber.set(day, [timed]);
    }
    const days = new Map([...byNumber].map(([day, items]) => [dateKeyOf(day), items]));
    known.set(list, { zone, days });
    return days;
  };
}

/** The days of that period on which there was something, in the order in which the list named them. */
export const daysWithin = <Item>(days: Days<Item>, { start, end }: Period) =>
  [...days].filter(([day]) => start <= day && day < end);
