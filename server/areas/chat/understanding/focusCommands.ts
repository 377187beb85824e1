import { BARE, FOR, STOP } from './focusWords';
import type { ChatLanguage } from './languageOf';
import { chanceOf, meaningsOf, nameFor } from './meaningOf';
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
export function hearFocusCommand(text: string, own: ChatLanguage, isRunning = false): FocusCommand | null {
  const plain = plainWords(text);
  const bare = isRunning && STOP.test(plain) ? 'stop' : BARE.find(([, words]) => words.test(plain))?.[0];
  if (bare) return { command: bare };
  const { minutes, rest } = readLength(plain, own);
  const isForThis = () => meaningsOf(text, own)[0] === 'focus.start';
  const order = hearOrder('timer', rest, own);
  // "Put on 20 minutes, I'm tidying my desk"
  if (!order && !(minutes && isForThis() && !readTime(text, own, 0, 'UTC'))) return null;
  const { verb, what: name, isNamed } = order ?? { verb: null, what: rest };
  // "Stop the timer, my daughter is up"
  if (verb === 'stop' || verb === 'pause' || verb === 'resume')
    return name && !isNamed ? null : { command: verb };
  // "The timer on my oven is broken"
  if (name && !isForThis()) return null;
  // "Focus 25"
  const number = /^\d{1,3}$/.exec(name)?.[0];
  const what = name && !number ? nameFor('focus.start', plain, own) : '';
  // "I've scrolled for an hour, help me focus"
  const asked = plain.split(/[,，。…!！]+/).filter((part) => chanceOf(part, own, /^focus/) > 0.5);
  const length = asked.length ? readLength(asked.join(), own).minutes : minutes;
  return { command: 'start', minutes: number ? Number(number) : length, what };
}

export function readLength(text: string, language: ChatLanguage): { minutes: number | null; rest: string } {
  const [{ start = 0, end = 0, length } = {}] = lengthsIn(text, language);
  if (!length?.minutes) return { minutes: null, rest: text };
  return {
    minutes: length.minutes,
    rest: `${text.slice(0, start).replace(FOR, '')} ${text.slice(end)}`.trim(),
  };
}
