import { readDate } from '@/domain/time/wallTime';
import { zoneClock } from '@/domain/time/zoneClock';
import type { BillingCycle } from './subscription';

/** A charge in numbers. Dates of the device's calendar are some hundred times slower on a phone, and bills have many. */
export interface Charge {
  /** Since the year 0. */
  month: number;
  day: number;
  /** See `wallTime`. */
  at: number;
}

export const DAY_MS = 86_400_000;

/**
 * What clock and calendar say at a moment, in milliseconds: days have 24 hours there, whatever the season. They are the
 * device's, or those of a zone, which the service names.
 */
export const wallTime = (date: Date, zone?: string): number =>
  zone ? zoneClock(date.getTime(), zone).getTime() : date.getTime() - date.getTimezoneOffset() * 60_000;

export function dateOfWall(wall: number): Date {
  const date = new Date(wall);
  const day = [date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate()] as const;
  return new Date(...day, 0, 0, 0, wall - Date.UTC(...day));
}

export function firstCharge(start: string | Date): Charge {
  const at = typeof start === 'string' ? wallTimeOf(start) : wallTime(start);
  const date = new Date(at);
  return { month: date.getUTCFullYear() * 12 + date.getUTCMonth(), day: date.getUTCDate(), at };
}

/** The engine reads the text of a day as if there were no time zones: some have days without a midnight. */
export const wallTimeOf = (text: string) =>
  text.length === 10 ? Date.parse(text) : wallTime(readDate(text));

/** A cycle's next charge after one, or a later one; null for what is paid only once. */
export const nextCharge = (charge: Charge, cycle: BillingCycle, steps = 1): Charge | null =>
  cycle === 'once' ? null : later(charge, steps * (cycle === 'yearly' ? 12 : 1));

/** How many charges there are from one on before a moment, as far as that can be told without looking at each. */
export function chargesBefore(wall: number, charge: Charge, cycle: BillingCycle): number {
  // A later day may be moved by a month that lacks it.
  if (cycle === 'once' || charge.day > 28) return 1;
  const end = new Date(wall);
  const months = end.getUTCFullYear() * 12 + end.getUTCMonth() - charge.month;
  const step = cycle === 'yearly' ? 12 : 1;
  const steps = Math.floor(months / step);
  return later(charge, steps * step).at < wall ? steps + 1 : steps;
}

/**
 * A cycle's first charge after a moment. From one charge to the next, so a bill of the 31st that has once been charged on
 * the 28th stays there.
 */
export function firstChargeAfter(wall: number, start: Charge, cycle: BillingCycle): Charge | null {
  let charge: Charge | null = start;
  while (charge && charge.at <= wall) {
    // These days are in every month, so whole years can be left out.
    const years = charge.day > 28 ? 0 : Math.floor((wall - charge.at) / (366 * DAY_MS));
    charge = nextCharge(years > 0 ? later(charge, 12 * years) : charge, cycle);
  }
  return charge;
}

/** A day that the month lacks becomes its last one. */
function later({ month, day, at }: Charge, months: number): Charge {
  const next = month + months;
  const year = Math.floor(next / 12);
  const lastDay = day > 28 ? new Date(Date.UTC(year, (next % 12) + 1, 0)).getUTCDate() : 28;
  const nextDay = Math.min(day, lastDay);
  const timeOfDay = at - Math.floor(at / DAY_MS) * DAY_MS;
  return { month: next, day: nextDay, at: Date.UTC(year, next % 12, nextDay) + timeOfDay };
}
