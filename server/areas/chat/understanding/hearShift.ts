import type { ChatLanguage } from './languageOf';
import { GAP, readTime } from './readTime';
import { EARLIER, LATER, SHIFTS } from './shiftWords';
import { lengthsIn } from './time/composeTime';

const DAY_MS = 86_400_000;

/** "Push the dentist by an hour", "30 minutes earlier": so much more or less than the time that a task has. */
export function hearShift(plain: string, language: ChatLanguage): { shift: number; what: string } | null {
  const [found, ...others] = lengthsIn(plain, language);
  // A month has no length of its own.
  if (!found?.length || found.length.months || others.length) return null;
  // "To saturday, 11h"
  if (found.sign === 'c' && readTime(plain, language, 0, 'UTC')?.names === 'both') return null;
  const text = plain.slice(0, found.start) + GAP + plain.slice(found.end);
  const said = SHIFTS.map((phrase) => phrase.exec(text)?.groups).find((groups) => groups);
  const isEarlier = !!said?.earlier || EARLIER.test(text);
  if (!said || !(isEarlier || LATER.test(text))) return null;
  const ms = found.length.days * DAY_MS + found.length.minutes * 60_000;
  return { shift: isEarlier ? -ms : ms, what: `${said.what ?? ''}${said.more ?? ''}`.trim() };
}
