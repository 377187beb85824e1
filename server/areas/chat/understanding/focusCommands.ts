import { BARE, BREAK, FOR, LONGER, ONE_MORE, QUARTERS, WAIT } from './focusWords';
import type { ChatLanguage } from './languageOf';
import { matterOf } from './matterOf';
import { chanceOf, nameFor } from './meaningOf';
import { hearOrder } from './orders';
import { plainWords } from './plainWords';
import { readTime } from './readTime';
import { lengthsIn } from './time/composeTime';

export interface FocusCommand {
  command: 'start' | 'stop' | 'pause' | 'resume' | 'ask';
  /** How long, if it was said. */
  minutes?: number | null;
  /** Nothing is to be done in it. */
  isBreak?: boolean;
  /** So much longer than what runs. */
  isLonger?: boolean;
  /** What it is for. */
  what?: string;
}

/** What people say to the focus timer; "stop!" is about whatever runs, and so is "10 more minutes". */
export function hearFocusCommand(text: string, own: ChatLanguage, isRunning = false): FocusCommand | null {
  const plain = plainWords(text);
  // "Stop, my boss is calling"
  const parts = isRunning ? partsOf(plain) : [plain];
  const more = isRunning ? longerBy(plain, own) : null;
  if (more) return { command: 'start', minutes: more, isLonger: true };
  const [bare] = BARE.find(([, words]) => parts.some((part) => words.test(part))) ?? [];
  if (bare && (bare !== 'stop' || isRunning)) return { command: bare };
  const { minutes, rest } = readLength(plain, own);
  if (minutes && BREAK.test(rest)) return { command: 'start', minutes, isBreak: true };
  const order = hearOrder('timer', rest, own);
  const { verb = null, what = '', isNamed } = order ?? {};
  // "Stop the timer, my daughter is up"
  if (verb === 'stop' || verb === 'pause' || verb === 'resume')
    return what && !isNamed && !isRunning ? null : { command: verb };
  const isForThis = (said: string) => chanceOf(said, own, /^focus/) > (order ? 0.4 : 0.6);
  // "The timer on my oven is broken", and "rang mum, an hour on the phone" tells how long it took.
  const isMeant = order
    ? !what || isForThis(text)
    : minutes &&
      ((isRunning && ONE_MORE.test(rest)) || (!WAIT.test(plain) && !readTime(text, own) && isForThis(text)));
  if (!isMeant) return null;
  // "Focus 25"
  return /^\d{1,3}$/.test(what) ? { command: 'start', minutes: Number(what) } : startOf(text, own);
}

/** How long it is to run, and what for. */
export function startOf(text: string, language: ChatLanguage): FocusCommand {
  const what = matterOf(nameFor('focus.start', text, language), language);
  return { command: 'start', minutes: readLength(text, language).minutes, what };
}

/** What is said of the time that runs, before the reason for it. */
export const firstPart = (text: string): string => partsOf(text)[0] ?? '';

/** Between its pauses. */
export const partsOf = (text: string): string[] =>
  text
    .split(/,(?!\d)|[，、。!！?？;；\n]|(?<!(?:am|den|vom|zum) \d\d?)\.(?!\d)|(?<=\p{Script=Han}) /u)
    .map(plainWords);

/** So many minutes more: "another 10 minutes", or nothing but "10 minutes" where `isAwaited`. */
export const longerBy = (text: string, language: ChatLanguage, isAwaited = false): number | null =>
  partsOf(text)
    // "10 more"
    .flatMap((part) => [part, part.replace(/^\D*\d{1,3}(?=$| \D*$)/, '$& min')])
    .map((part) => readLength(part, language))
    .find(({ minutes, rest }) => minutes && (rest ? LONGER.test(rest) : isAwaited))?.minutes ?? null;

export function readLength(said: string, language: ChatLanguage): { minutes: number | null; rest: string } {
  const text = QUARTERS.reduce((all, [name, minutes]) => all.replace(name, minutes), said);
  const [{ start = 0, end = 0, length } = {}] = lengthsIn(text, language);
  if (!length?.minutes) return { minutes: null, rest: text };
  const rest = `${text.slice(0, start).replace(FOR, '')} ${text.slice(end)}`.trim();
  return { minutes: length.minutes, rest };
}
