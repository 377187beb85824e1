import { asPattern } from '../../../core/asPattern';
import { NUMBER } from './amountWords';
import { MONEY } from './billWords';
import { WATER_UNITS } from './doseWords';
import type { ChatLanguage } from './languageOf';
import { isLikely } from './likely';
import { type Place, placeIn, put } from './put';
import { isReminder } from './taskCommands';
import { timesIn } from './time/composeTime';
import { withHour } from './withHour';
import { isTime } from './withTime';

/** A sentence with another number in place of its like: "sorry, 3". With `isCount` it tells no hour, but how many. */
export function withNumber(
  words: string,
  whole: string,
  language: ChatLanguage,
  isCount = false,
): string | null {
  const [number, ...more] = numbersIn(words);
  if (!number || more.length) return null;
  const unit = put('', number, words).trim().toLowerCase();
  // Without blanks a whole sentence looks like a word.
  const isWord = !/[\s\p{P}]/u.test(unit) && (unit.length < 4 || /^\p{Script=Latin}/u.test(unit));
  // "Remind" has no "min" of "minutes".
  const edge = /^\p{Script=Latin}/u.test(unit) ? '(?<!\\p{L})' : '';
  const isKnown = new RegExp(edge + asPattern(isWord ? unit.slice(0, 3) : unit), 'iu').test(whole);
  const isMoney = !unit.replace(MONEY, '');
  // "300 ml" in place of "a large glass of water": the smaller measure counts.
  if (!isKnown && ML.test(words) && isLikely(whole, language, /^water/)) return `${whole}, ${words}`;
  if (!isMoney && !isKnown) return null;
  // "14 euros" in place of "$13"
  const sentence = unit && isMoney ? whole.replace(MONEY, '') : whole;
  const times = timesIn(sentence, language).filter(isTime);
  const signAt = ({ start, end }: Place) => times.find((at) => at.start < end && start < at.end)?.sign ?? '';
  const numbers = numbersIn(sentence);
  const digits = numbers.filter(({ start }) => /\d/.test(sentence[start] ?? ''));
  const [counts = [], ...told] = [/^$/, /c/i, /L/].map((of) => digits.filter((one) => of.test(signAt(one))));
  // Of "2 tickets at 6" it is rather the hour, and of "45 minutes for chapter 3" the minutes.
  // What was drunk has an amount, whenever it was.
  const isDrunk = isLikely(whole, language, /^water/) && !isReminder(whole);
  const likes = isCount ? [counts] : [...(unit || isDrunk ? [] : told), counts, digits, numbers];
  const [like, ...others] = likes.find(({ length }) => length > 0) ?? [];
  if (others.length) return null;
  if (like) return put(isMoney ? words.trim() : words.slice(number.start, number.end), like, sentence);
  return unit || isCount || !times.length ? null : `${sentence} ${withHour(words)}`;
}

const ML = WATER_UNITS.find(([, ml]) => ml === 1)?.[0] ?? /(?!)/;

const numbersIn = (text: string): Place[] => [...text.matchAll(NUMBER)].map(placeIn);
