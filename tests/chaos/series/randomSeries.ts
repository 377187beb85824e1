import { WEEKDAY_TOKENS } from '@/domain/tasks/repeatPresets';
import type { Random } from '../random';

export const HOUR = 3_600_000;
export const DAY = 24 * HOUR;

/** A repeating task as somebody makes it, in wall times. */
export interface SeriesPlan {
  zone: string;
  rule: string;
  first: number;
  hasStart: boolean;
  hasDue: boolean;
  /** From its start to its end. */
  length: number;
}

const ZONES = ['UTC', 'Europe/Berlin', 'America/New_York', 'Asia/Kolkata', 'Pacific/Auckland'];

/** Nights of 2030 in which clocks change, some of them without a midnight. */
const NIGHTS = [
  ['Europe/Berlin', '2030-03-31'],
  ['Europe/Berlin', '2030-10-27'],
  ['America/New_York', '2030-03-10'],
  ['America/New_York', '2030-11-03'],
  ['Australia/Lord_Howe', '2030-10-06'],
  ['Africa/Cairo', '2030-04-26'],
  ['America/Santiago', '2030-09-08'],
  ['America/Havana', '2030-03-10'],
  ['Asia/Beirut', '2030-03-31'],
  ['Atlantic/Azores', '2030-03-31'],
] as const;

export function randomSeries(random: Random): SeriesPlan {
  const pick = <T>(list: readonly T[]) => random.pick(list) as T;
  const [night, date] = pick(NIGHTS);
  const isAtNight = random.chance(0.4);
  const day = isAtNight ? Date.parse(date) - random.below(12) * DAY : Date.UTC(2030, 0, random.below(365));
  const kind = pick(['start', 'due', 'both', 'wholeDay'] as const);
  const time = pick(isAtNight ? [0.5, 1.5, 2, 2.5, 3, 9, 23.5] : [7, 9, 12.5, 18, 20, 23.5]);
  const first = day + (kind === 'wholeDay' ? 0 : time * HOUR);
  return {
    zone: isAtNight ? night : pick(ZONES),
    rule: randomRule(random, first),
    first,
    hasStart: kind !== 'due',
    hasDue: kind !== 'start',
    length: { start: 0, due: 0, both: pick([0.5, 1, 8, 26]) * HOUR, wholeDay: DAY }[kind],
  };
}

/** As the form writes them, mostly for the day on which the series begins. */
export function randomRule(random: Random, first: number): string {
  const pick = <T>(list: readonly T[]) => random.pick(list) as T;
  const date = new Date(first);
  const frequency = random.weighted({ DAILY: 2, WEEKLY: 3, MONTHLY: 2, YEARLY: 1 });
  const interval = random.chance(0.5) ? 1 : 2 + random.below(3);
  const weekdays = WEEKDAY_TOKENS.filter((_, day) => day === date.getUTCDay() || random.chance(0.2));
  const days = {
    DAILY: '',
    WEEKLY: `;BYDAY=${weekdays}`,
    MONTHLY: pick([
      `;BYMONTHDAY=${date.getUTCDate()}`,
      `;BYMONTHDAY=${pick([-1, 1, 15, 28, 31])}`,
      `;BYDAY=${pick(WEEKDAY_TOKENS)};BYSETPOS=${pick([1, 2, 3, 4, -1])}`,
    ]),
    YEARLY: `;BYMONTH=${date.getUTCMonth() + 1};BYMONTHDAY=${date.getUTCDate()}`,
  }[frequency];
  // What chat and calendars make names no days of its own.
  const named = random.chance(0.2) ? '' : days;
  return `FREQ=${frequency}${interval > 1 ? `;INTERVAL=${interval}` : ''}${named}${randomEnd(random, first)}`;
}

export function randomEnd(random: Random, first: number): string {
  const last = new Date(first + random.below(400) * DAY).toISOString().slice(0, 10).replaceAll('-', '');
  return random.pick(['', '', '', `;COUNT=${2 + random.below(6)}`, `;UNTIL=${last}`]) ?? '';
}
