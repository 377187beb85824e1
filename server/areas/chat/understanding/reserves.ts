import type { ChatLanguage } from './languageOf';
import { isLikely, isSure } from './likely';
import { plainWords } from './plainWords';
import { reservesOf, STOPS } from './reserveWords';
import { asWord, wordsFor } from './words';

/**
 * Whether somebody wants to know something rather than to have it done: "is 3 tablets too much?", but not "can you make
 * it 3 tablets?", nor "shall we keep that as a goal?".
 */
export function isAsked(text: string, language: ChatLanguage): boolean {
  // "Took them all, proud of me?" tells it, and asks for no more than praise.
  const [end = ''] = LAST_QUESTION.exec(text) ?? [];
  if (end && isLikely(end, language, /^proud/)) return isAsked(text.slice(0, -end.length), language);
  const plain = plainWords(text);
  if (ASKING.test(plain) || HAVE_TO.test(text)) return !isSure(text, language, WANTED);
  return /[?？]/.test(text) && !WISH.test(plain) && !isLikely(text, language, WANTED);
}

const LAST_QUESTION = /(?<=\S)[,.!…，、。！][^,.!…，、。！?？]+[?？]\P{L}*$/u;

/** The same of what is swallowed: 「吃3片可以吗」 asks for leave, where 「买牛奶可以吗」 is a polite wish. */
export const isAskedOfHealth = (text: string, language: ChatLanguage): boolean =>
  isAsked(text, language) || (MAY_I.test(text) && !WISH.test(plainWords(text)));

/** Nobody asks whether these are so. */
const WANTED = /^(?:(?:task|habit|goal|bill)\.add|note|focus|food\.out)/;

/**
 * Whether something is left out, ends, or goes only for some cases. What holds a plain amount or time can't hold that,
 * and to do the rest of it may be the opposite of what was meant.
 */
export const hasReserve = (text: string, language: ChatLanguage): boolean =>
  STOPS.test(text) || text.replaceAll('’', "'").search(reservesOf(language)) >= 0;

/** "Tengo que llamar mañana?" */
const HAVE_TO = new RegExp(`^¿?(?:${wordsFor('haveTo')})(?!\\p{L})[^,]*\\?$`, 'iu');

/** Whether it would be all right, with or without a question mark. */
const MAY_I =
  /^could i(?!\p{L})|(?<!\p{L})or (?:nah|not?)(?=[\s.!]*$)|どう(?:すれば|したら)(?:いい|よい)|(?:(?<!\p{L})(?:được|có sao|phải|đúng|ổn) (?:không|ko|k)|được chứ|[吗嗎]|[行好得][不唔][行好得]|可[不唔]可以.*|能不能.*|[食飲]唔[食飲]得.*|[てで]も?(?:いい|大丈夫)(?:の(?=、)|の?かな?)?|도 ?(?:돼|되나|될까|괜찮아)요?)(?:[\s.。!！~]*$|(?<=の)、)/iu;

/** French asks so, too, mostly without a question mark: "j'ai pris quoi aujourd'hui". */
const WHAT_BEHIND = '(?<!\\p{L})(?:pris|prends|avalé|mangé|bu|fait) quoi(?!\\p{L})';
const ASKING = new RegExp(`^(?:${wordsFor('asksFirst')})(?!\\p{L})|${wordsFor('asks')}|${WHAT_BEHIND}`, 'iu');

/** What is to be done begins so, or ends so in the east. */
const WISH = new RegExp(`^(?:${wordsFor('wishesFirst')})(?!\\p{L})|${asWord('wishes').source}`, 'iu');
