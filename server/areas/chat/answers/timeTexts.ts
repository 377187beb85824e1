import { writerOf } from '../../../../src/domain/time/dateTexts';
import { clock } from '../../../../src/platform/clock';
import { remembered } from '../../../core/remembered';
import { DAY_MS, toWall } from '../../../core/wallClock';
import type { ChatLanguage } from '../understanding/languageOf';
import type { SpokenTime } from '../understanding/readTime';

interface Place {
  language: ChatLanguage;
  zone: string;
}

/** "January 5", which is still right tomorrow; with its year where that is another one and far away. */
function dateIn(at: number, place: Place): string {
  const now = clock.now();
  const [year, thisYear] = [at, now].map((time) => new Date(toWall(time, place.zone)).getUTCFullYear());
  const isFar = year !== thisYear && Math.abs(at - now) > 120 * DAY_MS;
  return written(at, place, isFar ? { ...DAY, year: 'numeric' } : DAY);
}

/** "tomorrow", "Friday" or "January 5". */
export function dayText(at: number, place: Place): string {
  const { language, zone } = place;
  const days = Math.floor(toWall(at, zone) / DAY_MS) - Math.floor(toWall(clock.now(), zone) / DAY_MS);
  if (Math.abs(days) <= 1) {
    return relative(language).format(days, 'day').toLowerCase();
  }
  return days > 0 && days < 7 ? written(at, place, { weekday: 'long' }) : dateIn(at, place);
}

/** "December 24 – December 30", of days as YYYY-MM-DD. */
export function daysText([first, last]: [first: string, last: string], language: ChatLanguage): string {
  const style = first.slice(0, 4) === last.slice(0, 4) ? DAY : ({ ...DAY, year: 'numeric' } as const);
  return [...new Set([first, last])]
    .map((day) => writerOf(language, style).format(Date.parse(day)))
    .join(' – ');
}

/** "this week", "last week" */
export const weekText = (weeks: number, language: ChatLanguage): string =>
  relative(language).format(weeks, 'week');

export const nowText = (place: Place): string =>
  written(clock.now(), place, { ...DAY, weekday: 'long', year: 'numeric', ...TIME });

export const dateText = (at: number, place: Place): string =>
  written(at, place, { ...DAY, weekday: 'long', year: 'numeric' });

export const weekdayText = (at: number, place: Place): string => written(at, place, { weekday: 'long' });

export const clockText = (at: number, place: Place): string =>
  written(at, place, TIME) + (place.language === 'de' ? ' Uhr' : '');

/** The last minute of a day stands for the day. */
export const isWholeDay = (at: number, zone: string): boolean => toWall(at, zone) % DAY_MS >= DAY_MS - 60_000;

export function whenText(at: number, place: Place): string {
  const isDay = isWholeDay(at, place.zone);
  const comma = /^(?:ja|zh|ko)/.test(place.language) ? ' ' : ', ';
  return isDay ? dayText(at, place) : dayText(at, place) + comma + clockText(at, place);
}

/** When something was planned for, until when, and how often. */
export function plannedText(
  at: number,
  time: SpokenTime | null | undefined,
  place: Place,
  end?: number | null,
): string {
  const isForDays = !!end && toWall(end, place.zone) - toWall(at, place.zone) >= DAY_MS;
  const until = end && end > at ? ` – ${isForDays ? whenText(end, place) : clockText(end, place)}` : '';
  return whenText(at, place) + until + (time?.repeat?.words ? ` (${time.repeat.words})` : '');
}

const DAY = { month: 'long', day: 'numeric' } as const;
const TIME = { hour: '2-digit', minute: '2-digit', hourCycle: 'h23' } as const;

const written = (at: number, { language, zone }: Place, style: Intl.DateTimeFormatOptions) =>
  writerOf(language, style).format(toWall(at, zone));

const relative = remembered(20, (language) => new Intl.RelativeTimeFormat(language, { numeric: 'auto' }));
