import { DAY_MS } from '../../../core/wallClock';
import { BARE, BREAK, LONGER, ONE_MORE, QUARTERS, WAIT } from './focusWords';
import type { ChatLanguage } from './languageOf';
import { isLikely } from './likely';
import { matterOf } from './matterOf';
import { nameFor } from './meaningOf';
import { hearOrder } from './orders';
import { plainWords } from './plainWords';
import { readTime } from './readTime';
import { lengthsIn } from './time/composeTime';
import { wordsFor } from './words';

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
  const parts = isRunning ? [text, ...partsOf(plain)] : [plain];
  const more = isRunning ? longerBy(plain, own) : null;
  if (more) return { command: 'start', minutes: more, isLonger: true };
  const { minutes, rest } = readLength(plain, own);
  if (minutes && isRest(rest)) return { command: 'start', minutes, isBreak: true };
  const [bare] = BARE.find(([, words]) => parts.some((part) => words.test(part))) ?? [];
  if (bare && (bare !== 'stop' || isRunning)) return { command: bare };
  const order = hearOrder('timer', rest, own);
  const { verb = null, what = '' } = order ?? {};
  if (!(order || minutes) || isLater(text, own)) return null;
  // "Stop the timer, my daughter is up"
  if (verb === 'stop' || verb === 'pause' || verb === 'resume')
    return isRunning || !hearOrder('timer', firstPart(rest), own)?.what ? { command: verb } : null;
  const isForThis = isLikely(text, own, /^focus/);
  const isOneMore = isRunning && ONE_MORE.test(rest);
  // "Rang mum, an hour on the phone" tells how long it took, and "the timer on my oven is broken" is no wish.
  const isLength = minutes && (isOneMore || (isForThis && !WAIT.test(plain) && !readTime(text, own)));
  if (order ? what && !isForThis : !isLength) return null;
  // "Focus 25"
  return /^\d{1,3}$/.test(what) ? { command: 'start', minutes: Number(what) } : startOf(text, own);
}

/** "Let me take a break, then I go on" */
export const isRest = (text: string): boolean => BREAK.test(text.replace(THEN_ON, ''));

/** How long it is to run, and what for. */
export function startOf(text: string, language: ChatLanguage): FocusCommand {
  const what = matterOf(nameFor('focus.start', text, language), language);
  return { command: 'start', minutes: readLength(text, language).minutes, what };
}

/** None begins or ends at 5pm by itself, that is for the list; "45 minutes on the talk for tomorrow" may begin now. */
export function isLater(text: string, language: ChatLanguage): boolean {
  const name = nameFor('focus.start', text, language);
  const time = readTime(firstPart(text.replace(name, ' ')), language);
  return !!time && (time.names !== 'day' || (!name && time.at > DAY_MS));
}

/** What is said of the time that runs, before the reason for it. */
export const firstPart = (text: string): string => partsOf(text)[0] ?? '';

/** Between its pauses. */
export const partsOf = (text: string): string[] => text.split(CLAUSES).map(plainWords);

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

/** Between what is said and its reason; "alles, was heute noch offen ist, auf Montag" is one. */
const CLAUSES =
  /,(?!\d| was (?:heute|noch|ich|übrig)| auf )|[，、。!！?？;；\n]|(?<!(?:am|den|vom|zum) \d\d?)\.(?!\d)|(?<=\p{Script=Han}) /u;

/** What comes after a rest: "10 minutes, (then I go on with the taxes)". */
const THEN_ON = new RegExp(`[\\s,，、]*(?:${wordsFor('thenOn')}).*$`, 'iu');

/** Leads to a length of time. */
const FOR = new RegExp(`(?<!\\p{L})(?:${wordsFor('for')})\\s*$`, 'iu');
