import { BARE, FOR, LONGER, QUARTERS, STOP, WAIT } from './focusWords';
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
  /** What it is for. */
  what?: string;
}

/** What people say to the focus timer; "stop!" is about whatever runs. */
export function hearFocusCommand(
  text: string,
  own: ChatLanguage,
  isRunning = false,
  whole = text,
): FocusCommand | null {
  const plain = plainWords(text);
  // "Stop, my boss is calling"
  const parts = isRunning ? partsOf(plain) : [plain];
  const isSaid = (words: RegExp) => parts.some((part) => words.test(part));
  const [command] = BARE.find(([, words]) => isSaid(words)) ?? [];
  if (isRunning && isSaid(STOP)) return { command: 'stop' };
  if (command) return { command };
  const { minutes, rest } = readLength(plain, own);
  const isForThis = (least = 0.5) => chanceOf(text, own, /^focus/) > least;
  const order = hearOrder('timer', rest, own);
  // "Put on 20 minutes, I'm tidying my desk"
  const isOrder = minutes && !WAIT.test(plain) && !readTime(text, own) && isForThis(0.3);
  // "Rang mum, an hour on the phone" tells how long it took.
  const isWhole = whole === text || chanceOf(whole, own, /^focus/) > 0.3;
  if (!order && !(isOrder && isWhole)) return null;
  const { verb, what: name, isNamed } = order ?? { verb: null, what: rest };
  // "Stop the timer, my daughter is up"
  if (verb === 'stop' || verb === 'pause' || verb === 'resume')
    return name && !isNamed && !isRunning ? null : { command: verb };
  // "The timer on my oven is broken"
  if (name && !isForThis()) return null;
  // "Focus 25"
  const number = /^\d{1,3}$/.exec(name)?.[0];
  return number ? { command: 'start', minutes: Number(number) } : startOf(text, own);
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
  text.split(/,(?!\d)|[，、。!！?？;；\n]|\.(?!\d)|(?<=\p{Script=Han}) /u).map(plainWords);

/** So many minutes more: "another 10 minutes", or nothing but "10 minutes" where `isAwaited`. */
export const longerBy = (text: string, language: ChatLanguage, isAwaited = false): number | null =>
  partsOf(text)
    .map((part) => readLength(part, language))
    .find(({ minutes, rest }) => minutes && (rest ? LONGER.test(rest) : isAwaited))?.minutes ?? null;

export function readLength(said: string, language: ChatLanguage): { minutes: number | null; rest: string } {
  const text = QUARTERS.reduce((all, [name, minutes]) => all.replace(name, minutes), said);
  const [{ start = 0, end = 0, length } = {}] = lengthsIn(text, language);
  if (!length?.minutes) return { minutes: null, rest: text };
  const rest = `${text.slice(0, start).replace(FOR, '')} ${text.slice(end)}`.trim();
  return { minutes: length.minutes, rest };
}
