import type { ChatLanguage } from './languageOf';
import { plainWords } from './plainWords';
import { ASKING, EXCEPTION, reservesOf, STOPS, WISH } from './reserveWords';

/**
 * Whether somebody wants to know something rather than to have it done: "is 3 tablets too much?", but not "can you make
 * it 3 tablets?".
 */
export function isAsked(text: string): boolean {
  const plain = plainWords(text);
  return ASKING.test(plain) || (/[?？]/.test(text) && !WISH.test(plain));
}

/**
 * Whether something is left out, ends, or goes only for some cases. What holds a plain amount or time can't hold that,
 * and to do the rest of it may be the opposite of what was meant.
 */
export const hasReserve = (text: string, language: ChatLanguage): boolean =>
  STOPS.test(text) || text.replaceAll('’', "'").search(reservesOf(language)) >= 0;

/** "All the eggs but two", "everything except the rice". */
export const hasException = (text: string): boolean => EXCEPTION.test(text);
