import { DAY_MS, MINUTE_MS } from '../../../core/wallClock';
import type { ChatLanguage } from './languageOf';
import { put } from './put';
import { GAP, readTime } from './readTime';
import { SHIFTS } from './shiftWords';
import { lengthsIn } from './time/composeTime';
import { asWord, asWordStart } from './words';

/** "Push the dentist by an hour", "30 minutes earlier": so much more or less than the time that a task has. */
export function hearShift(plain: string, language: ChatLanguage): { shift: number; what: string } | null {
  const told = shiftIn(plain, language);
  const said = told && SHIFTS.map((phrase) => phrase.exec(told.rest)?.groups).find((groups) => groups);
  return said ? { shift: told.shift, what: `${said.what ?? ''}${said.more ?? ''}`.trim() } : null;
}

/** The same where it is only told: "the meeting got pushed by an hour"; what `isMoved` anyway, "ten more minutes", is later. */
export function shiftIn(text: string, language: ChatLanguage, isMoved = false) {
  const [found, ...others] = lengthsIn(text, language);
  // A month has no length of its own.
  if (!found?.length || found.length.months || others.length) return null;
  // "To saturday, 11h", "de 16h à 17h30"
  const time = found.sign === 'c' ? readTime(text, language) : null;
  if (time?.names === 'both' || time?.until) return null;
  const rest = put(GAP, found, text);
  const isMore = isMoved && found.sign === 'L' && !SO_LONG.test(text);
  const way = EARLIER.test(rest) ? -1 : Number(isMore || LATER.test(rest));
  return way ? { shift: way * (found.length.days * DAY_MS + found.length.minutes * MINUTE_MS), rest } : null;
}

const EARLIER = asWord('earlier');

const LATER = asWord('later');

/** How long it is to be: "make it two hours", 「2時間にして」. */
const SO_LONG = asWordStart('soLong');
