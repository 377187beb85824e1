import { DAY_MS, toWall, wallText } from '../../core/wallClock';
import type { Said } from './assistantTypes';
import { nextWeekday, signsOf, timesIn, weekdaysOf } from './understanding/time/composeTime';

/**
 * Where something is planned for a later week, a weekday alone that stands in for its day is near it: "no, thursday", said
 * of Wednesday the 13th, is the 14th. The text comes back with the date in place of the weekday.
 */
export function withNearDay(text: string, day: number, { language, now, zone }: Said): string {
  const days = timesIn(text, language).filter(({ sign }) => sign === 'w');
  const [was, today] = [day, now].map((at) => Math.floor(toWall(at, zone) / DAY_MS) * DAY_MS) as [
    number,
    number,
  ];
  // A weekday alone is at most a week away, and that of next week has its date already.
  const isDated = /[XRISU?]/.test(signsOf(timesIn(text, language)));
  if (isDated || was - today <= 7 * DAY_MS) return text;
  return days.reverse().reduce((all, part) => {
    const [weekday = 0] = weekdaysOf(part);
    const near = wallText(nextWeekday(was - 3 * DAY_MS, weekday), 'UTC').slice(0, 10);
    return all.slice(0, part.start) + near + all.slice(part.end);
  }, text);
}
