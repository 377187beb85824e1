import { BARE, FOR, QUARTERS, STOP, WAIT } from './focusWords';
import type { ChatLanguage } from './languageOf';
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
  const isOrder = minutes && !WAIT.test(plain) && !readTime(text, own, 0, 'UTC') && isForThis(0.2);
  // "Rang mum, an hour on the phone" tells how long it took.
  const isWhole = whole === text || chanceOf(whole, own, /^focus/) > 0.3;
  if (!order && !(isOrder && isWhole)) return null;
  const { verb, what: name, isNamed } = order ?? { verb: null, what: rest };
  // "Stop the timer, my daughter is up"
  if (verb === 'stop' || verb === 'pause' || verb === 'resume')
    return name && !isNamed && !isRunning ? null : { command: verb };
  // "The timer on my oven is broken"
  if (name && !(isWhole && isForThis())) return null;
  // "Focus 25"
  const number = /^\d{1,3}$/.exec(name)?.[0];
  const what = name && !number ? nameFor('focus.start', plain, own) : '';
  // "I've scrolled for an hour, help me focus"
  const asked = plain.split(/[,，。…!！]+/).filter((part) => chanceOf(part, own, /^focus/) > 0.1);
  const length = number ? Number(number) : readLength(asked.join(), own).minutes;
  return { command: 'start', minutes: length, what };
}

/** What is said of the time that runs, before the reason for it. */
export const firstPart = (text: string): string => partsOf(text)[0] ?? '';

/** Between its pauses. */
export const partsOf = (text: string): string[] =>
  text.split(/,(?!\d)|[，、。!！?？;；\n]|\.(?!\d)|(?<=\p{Script=Han}) /u).map(plainWords);

export function readLength(said: string, language: ChatLanguage): { minutes: number | null; rest: string } {
  const text = QUARTERS.reduce((all, [name, minutes]) => all.replace(name, minutes), said);
  const [{ start = 0, end = 0, length } = {}] = lengthsIn(text, language);
  if (!length?.minutes) return { minutes: null, rest: text };
  const rest = `${text.slice(0, start).replace(FOR, '')} ${text.slice(end)}`.trim();
  return { minutes: length.minutes, rest };
}
