import { asWords } from '../../understanding/crisis';
import { NEXT_DOSE } from '../../understanding/doseWords';
import { asWord } from '../../understanding/words';

/** The part of a text that says of a dose that it wasn't taken; "took the morning one, didn't take the one at 2" tells of both. */
export function deniedIn(text: string): string | undefined {
  const parts = text.split(NEXT_DOSE);
  const denied = parts.find((part) => UNTAKEN.test(part));
  return parts.some((part) => part !== denied && TOOK.test(part)) ? undefined : denied;
}

export const UNTAKEN = asWords('untaken', 'iu');
const TOOK = asWord('took');
