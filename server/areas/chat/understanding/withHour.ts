import type { ChatLanguage } from './languageOf';
import { readTime, type SpokenTime } from './readTime';

/** Where an hour is awaited, a number is one: "7", "actually 10". */
export const withHour = (text: string): string => text.replace(HOUR, '$1h');

/** Reads the time by which something is changed: "(move it) to 9 tomorrow". */
export function readNewTime(told: string, ...where: [ChatLanguage, number, string]): SpokenTime | null {
  const text = told.replace(OLD_HOUR, '');
  const time = readTime(text, ...where);
  return time && !TO_HOUR.test(time.rest) ? time : (readTime(withHour(text), ...where) ?? time);
}

/** "The meeting was moved from 3 to 4" */
const OLD_HOUR =
  /(?<=(?:moved|pushed|changed|(?:déplac|décal|repouss|avanc)ée?|(?:movid|cambiad|spostat)[oa])(?: (?!(?:to|on|à|au?|al) )\p{L}+){0,4} )(?:from|de(?: las?)?|dalle) \S+ (?=to |à |a las? |alle )/iu;

const TO_HOUR = /(?:^|\s)(?:to|at|auf|um|à|a las?|alle|lúc) \d{1,2}$/iu;

const HOUR =
  /(?<![\p{L}\d:.,])(\d|1\d|2[0-4])(?![\d:.,]*\d| ?(?:(?:h|uhr|[ap]\.?m|giờ)(?!\p{L})|[時时点點시]))(?: o['’]clock)?/giu;

/** "Gym 7am, work 9, dinner 6pm": where most things of a row have their time, a number behind another is one, too. */
export function withHours(text: string, language: ChatLanguage): string {
  const things = text.split(/(?=[,;])/);
  const isTimed = (thing: string) => !!readTime(thing, language, 0, 'UTC')?.clock;
  const bare = things.filter((thing) => LAST.test(thing) && !isTimed(thing));
  if (bare.length === 0 || bare.length * 2 >= things.length) return text;
  const isRow = things.every((thing) => bare.includes(thing) || isTimed(thing));
  return isRow ? things.map((thing) => (bare.includes(thing) ? `${thing}h` : thing)).join('') : text;
}

const LAST = /(?<=\p{L} )\d{1,2}$/u;
