import { BY_HOUR, HOUR, OLD_HOUR, TO_HOUR } from './hourWords';
import type { ChatLanguage } from './languageOf';
import { readTime, type SpokenTime } from './readTime';

/** Where an hour is awaited, a number is one: "7", "actually 10". */
export const withHour = (text: string): string => text.replace(HOUR, '$1h');

/** Reads the time by which something is changed: "(move it) to 9 tomorrow". */
export function readNewTime(told: string, ...where: [ChatLanguage, number?, string?]): SpokenTime | null {
  const text = told.replace(OLD_HOUR, '').replace(BY_HOUR, '');
  const time = readTime(text, ...where);
  return time && !TO_HOUR.test(time.rest) ? time : (readTime(withHour(text), ...where) ?? time);
}

/** "Gym 7am, work 9, dinner 6pm": where most things of a row have their time, a number behind another is one, too. */
export function withHours(text: string, language: ChatLanguage): string {
  const things = text.split(/(?=[,;])/);
  const isTimed = (thing: string) => !!readTime(thing, language)?.clock;
  const bare = things.filter((thing) => LAST.test(thing) && !isTimed(thing));
  const isRow = bare.length * 2 < things.length && things.every((one) => bare.includes(one) || isTimed(one));
  return isRow ? things.map((thing) => (bare.includes(thing) ? `${thing}h` : thing)).join('') : text;
}

const LAST = /(?<=\p{L} )\d{1,2}$/u;
