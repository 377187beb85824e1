import type { ChatLanguage } from './languageOf';
import { EAST, WORDS } from './numberWords';
import { eastNumber } from './time/eastNumbers';
import { bare } from './withoutAccents';
import { wordsFor } from './words';

const TO_MINUTES = '(?:(?: uhr| heures?)?(?: y| e| et)? )';

/** What leads to the hour of "at eight thirty" and of "huit heures trente", and on to its minutes. */
const BEFORE_HOUR = `(?<=(?<!\\p{L})(?:${wordsFor('beforeHour')}) )`;

const plainName = (words: string): string => bare(words.toLowerCase()).replaceAll(/[-_]/g, ' ');

const NAMES = Object.fromEntries(
  Object.entries(WORDS).map(([language, [ones, tens, join]]) => {
    const small = ones.split(' ').map(plainName);
    const values = new Map(small.map((name, at) => [name, at + 1]));
    for (const [at, ten] of tens.split(' ').map(plainName).entries()) {
      const value = at === 5 ? 90 : 20 + at * 10;
      values.set(ten, value);
      for (const [place, one] of small.slice(0, 9).entries()) values.set(join(ten, one), value + place + 1);
    }
    // The longest first, so that "twenty-five" isn't "20-five".
    const names = [...values.keys()].sort((one, other) => other.length - one.length);
    const anyOf = (some: string[]) => `(?:${some.join('|')})`.replaceAll(' ', '[- ]');
    const hours = anyOf(names.filter((name) => Number(values.get(name)) <= 12));
    const others = anyOf(names.filter((name) => Number(values.get(name)) > 12));
    const pattern = new RegExp(
      `${BEFORE_HOUR}${hours}(?=${TO_MINUTES}${others}(?!\\p{L}))|(?<![\\p{L}\\d-]|(?:menos|moins|meno) )${others}(?![\\p{L}-]| (?:past|to) )`,
      'giu',
    );
    return [language, { values, pattern }];
  }),
);

/** "In twenty minutes" as "in 20 minutes"; up to twelve the words are as common as digits, and mean more. */
export function inDigits(text: string, language: ChatLanguage): string {
  const names = NAMES[language];
  if (!names) return text.replace(EAST, (said) => `${eastNumber(said)}`);
  let [end, hour] = [0, false];
  const parts = [...bare(text).matchAll(names.pattern)].map(({ 0: said, index }) => {
    const value = names.values.get(plainName(said)) ?? 0;
    const between = text.slice(end, index);
    // "At seven thirty"
    const part = (hour && between === ' ' ? ':' : between) + value;
    [end, hour] = [index + said.length, value <= 12];
    return part;
  });
  return parts.join('') + text.slice(end);
}
