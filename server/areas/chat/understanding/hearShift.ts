import type { ChatLanguage } from './languageOf';
import { readTime } from './readTime';
import {
  AMOUNT,
  DIRECTION,
  EARLIER,
  GAP,
  LATER,
  MOVING,
  MOVING_ANYWHERE,
  SHIFTS_IN_EAST,
} from './shiftWords';
import { lengthsIn } from './time/composeTime';

export interface SpokenShift {
  /** Less than nothing is earlier; null when the words leave the direction open. */
  ms: number | null;
  /** The words for the task. */
  what: string;
  /** Nothing but the time, which may answer something else. */
  isBare: boolean;
}

const DAY_MS = 86_400_000;

/** "Push the dentist by an hour", "30 minutes earlier": so much more or less than the time that a task has. */
export function hearShift(plain: string, language: ChatLanguage): SpokenShift | null {
  const [found, ...others] = lengthsIn(plain, language);
  if (!found?.length || others.length) return null;
  // "To saturday, 11h"
  if (found.sign === 'c' && readTime(plain, language, 0, 'UTC')?.names === 'both') return null;
  const { months, days, minutes } = found.length;
  // A month has no length of its own.
  const ms = months ? null : days * DAY_MS + minutes * 60_000;
  const text = plain.slice(0, found.start) + GAP + plain.slice(found.end);
  const east = SHIFTS_IN_EAST.map((phrase) => phrase.exec(text)?.groups).find((groups) => groups);
  if (east) {
    const matter = `${east.what ?? ''}${east.more ?? ''}`.trim();
    return { ms: ms && ms * (east.earlier ? -1 : 1), what: matter, isBare: !matter };
  }
  if (!AMOUNT.test(text)) return null;
  const around = text.replace(AMOUNT, ' ').replace(/\s+/g, ' ').trim();
  const what = around.replace(MOVING, '').replace(DIRECTION, '').trim();
  const direction = EARLIER.test(around) ? -1 : LATER.test(around) ? 1 : null;
  // Without a verb somebody may be telling a story: "an hour later I was tired".
  const hasVerb = MOVING.test(around);
  const isMeant = hasVerb ? direction !== null || MOVING_ANYWHERE.test(around) : direction !== null && !what;
  return isMeant ? { ms: direction && ms && direction * ms, what, isBare: !hasVerb } : null;
}
