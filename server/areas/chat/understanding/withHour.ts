import { HOUR, TO_HOUR } from './hourWords';
import type { ChatLanguage } from './languageOf';
import { readTime, type SpokenTime, timeRuns } from './readTime';
import { CANT } from './reserveWords';
import { signsOf, timesIn } from './time/composeTime';
import { asWord, LATIN, wordsFor } from './words';

/** Where an hour is awaited, "7.30" is one. */
export const withColons = (text: string) => text.replace(/(?<![\d.])(\d{1,2})\.([0-5]\d)(?![\d.])/g, '$1:$2');

/** There a number is one, too: "7", "actually 10". */
export const withHour = (text: string): string => withColons(text).replace(HOUR, '$1h');

/** "Thurs 345", "the dentist is at 345 you know", "friday at 16 30": written so that it is a clock wherever it stands, and no number of things. */
export const withBareClock = (text: string): string =>
  text.replace(BARE_CLOCK, '$1:$2').replace(PARTED_CLOCK, '$1:$2').replace(CLOCK_OF_HALF, '$1:$2');

/** Reads the time by which something is changed: "(move it) to 9 tomorrow", but not "I can't tomorrow". */
export function readNewTime(said: string, ...where: [ChatLanguage, number?, string?]): SpokenTime | null {
  // "Tuesday, not Monday" holds its "not" in the time.
  // Whoever doesn't come until tomorrow comes then.
  const isDenied = (part: string) =>
    timeRuns(part, where[0]).length === 1 &&
    !NOT_UNTIL.test(part) &&
    CANT.test(readTime(part, ...where)?.rest ?? '');
  const clauses = said.split(CLAUSES).filter((part) => !isDenied(part));
  const text = clauses.join('').replace(OLD_HOUR, '').replace(BY_HOUR, '');
  const time = readTime(text, ...where);
  const parts = time?.repeat ? timesIn(text, where[0]) : [];
  // "(The dentist) tomorrow to Friday" is no row of days.
  const old = /(?<!>)XRU/.test(signsOf(parts)) && parts.find(({ sign }) => sign === 'X');
  const next = old && readTime(text.slice(old.end), ...where);
  if (time && next && !next.repeat) return { ...next, rest: time.rest };
  // Of "the 11th of January to 8" the 11 is no hour.
  const [hour = time ? '' : text] = TO_HOUR.exec(time?.rest ?? '') ?? [];
  return hour ? (readTime(text.replace(hour, withHour), ...where) ?? time) : time;
}

/** "Gym 7am, work 9, dinner 6pm", "8am gym, 12 lunch, 6pm yoga": where most things of a row have their time, a number beside another is one, too. */
export function withHours(text: string, language: ChatLanguage): string {
  const written = text.replace(HOUR_OF_DAY, '$&h').split(/(?=[,;])/);
  const numbers = written.map((part) => Number(FIRST_NUMBER.exec(part)?.[0]));
  const isDay = numbers.length > 2 && numbers.every((hour, at) => hour > (numbers[at - 1] ?? 6));
  const row = isDay ? written.map((part) => part.replace(FIRST_NUMBER, '$&h')) : written;
  const timed = row.filter((part) => readTime(part, language)?.clock);
  const isRow = timed.length * 2 > row.length && row.every((one) => timed.includes(one) || BESIDE.test(one));
  return row.map((part) => (isRow && !timed.includes(part) ? part.replace(BESIDE, '$&h') : part)).join('');
}

const NOT_UNTIL = asWord('upTo');

/** After each of them something else may be told, but not after the dot of "am 6. Januar". */
const CLAUSES = /(?<=(?:[,!?，、。！？]|(?<!(?:am|de[nr]) \d+)\.)(?!\d))/;

/** "The meeting was moved from 3 to 4" */
const OLD_HOUR =
  /(?<=(?:moved|pushed|changed|(?:déplac|décal|repouss|avanc)ée?|(?:movid|cambiad|spostat)[oa])(?: (?!(?:to|on|à|au?|al) )\p{L}+){0,4} )(?:from|de(?: las?)?|dalle) \S+ (?=to |à |a las? |alle )|\d+時(?:半|\d+分)?から(?=\d+時(?:半|\d+分)?に(?:変更|変え|移|ずら))/iu;

/** "(My 4 o'clock thing) to 5:30" */
const BY_HOUR = new RegExp(`^(?:${wordsFor('byHour')})`, 'iu');

const ROW_DAYS = wordsFor('rowDay');

const ROW_HOUR = `(?:1?\\d|2[0-3])(?= (?!(?:${wordsFor('rowCount')})(?!\\p{L}))\\p{L}`;

const BARE_CLOCK = new RegExp(
  `(?<=(?<!\\p{L})(?:${ROW_DAYS})(?: at| um| à| a las?| alle)? |(?:is|ist|est|es|è) (?:at|um|à|a las?|alle) )([1-9]|1\\d|2[0-3])([0-5][05])(?=$|[,;!?]|\\.(?!\\d)| (?:${wordsFor('and')}|${wordsFor('whoDoes')})(?!\\p{L}))`,
  'giu',
);

/** "At 16 30 with Tom", but not "at 8 20 pushups" */
const PARTED_CLOCK = new RegExp(
  `(?<=(?<!\\p{L})(?:${wordsFor('at', LATIN)}|${wordsFor('aboutHour', LATIN)}|${wordsFor('upTo', LATIN)}|by)(?: le)? )([01]?\\d|2[0-3]) ([0-5][05])(?=$|[,;!?\\n]|\\.(?!\\d)| (?:${wordsFor('and', LATIN)}|${wordsFor('toTime', LATIN)}|${wordsFor('whoDoes', LATIN)}|${wordsFor('withSomebody', LATIN)}|${ROW_DAYS})(?!\\p{L}| \\d))`,
  'giu',
);

/** "930pm" */
const CLOCK_OF_HALF = /(?<![\p{L}\d.,:])([1-9]|1[0-2])([0-5]\d)(?= ?[ap]\.?m(?!\p{L}))/giu;

/** Smaller numbers ahead of a thing rather count it: "2 eggs". */
const BESIDE = new RegExp(`(?<=\\p{L} )\\d{1,2}$|(?<=^[,;]? ?)(?!0|[1-6] )${ROW_HOUR})`, 'iu');

/** "Tomorrow 8 meds, 12 lunch, 18 yoga": three that rise behind a day are its hours. */
const FIRST_NUMBER = new RegExp(`(?<=^(?:${ROW_DAYS}|[,;]) ?)${ROW_HOUR})`, 'iu');

/** "Mon 9 dentist, tue 10 bank": in a row the number behind a day is an hour, where dates have a sign of their own. */
const HOUR_OF_DAY = new RegExp(
  String.raw`(?<=^(?:${ROW_DAYS}) )${ROW_HOUR}[^,;]*[,;] ?(?:${ROW_DAYS}) \d)|(?<=^(?:${ROW_DAYS}) \d.*[,;] ?(?:${ROW_DAYS}) )${ROW_HOUR})`,
  'giu',
);
