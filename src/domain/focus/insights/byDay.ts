import { getDeviceTimezone } from '@/domain/time/userTimezone';
import { toDayKey } from '@/domain/time/wallTime';
import type { Period } from './periods';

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
    const days = new Map<string, Timed<Item>[]>();
    for (const item of list) {
      const time = timeOf(item);
      if (!time) continue;
      const date = new Date(time);
      const day = toDayKey(date);
      const timed = { item, hour: date.getHours() };
      const others = days.get(day);
      if (others) others.push(timed);
      else days.set(day, [timed]);
    }
    known.set(list, { zone, days });
    return days;
  };
}

/** The days of that period on which there was something, in the order in which the list named them. */
export const daysWithin = <Item>(days: Days<Item>, { start, end }: Period) =>
  [...days].filter(([day]) => start <= day && day < end);
