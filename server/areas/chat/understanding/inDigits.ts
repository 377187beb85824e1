import type { ChatLanguage } from './languageOf';
import { EAST, WORDS } from './numberWords';
import { eastNumber } from './time/eastNumbers';
import { bare } from './withoutAccents';

const plainName = (words: string): string => bare(words.toLowerCase()).replaceAll(/[-_]/g, ' ');

/** The hour of "at eight thirty" and of "huit heures trente", with what leads to its minutes. */
const AT =
  '(?<=(?<!\\p{L})(?:at|by|until|till|around|um|gegen|bis|ab|a|vers|las?|alle|dalle|le|\\p{L}+day|tomorrow|tonight) )';
const TO_MINUTES = '(?:(?: uhr| heures?)?(?: y| e| et)? )';

const NAMES = Object.fromEntries(
  Object.entries(WORDS).map(([language, [ones, tens, join]]) => {
    const small = ones.split(' ').map(plainName);
    const all = small.map((name, at): [string, number] => [name, at + 1]);
    for (const [at, ten] of tens.split(' ').map(plainName).entries()) {
      const value = at === 5 ? 90 : 20 + at * 10;
      all.push(
        [ten, value],
        ...small.slice(0, 9).map((one, place): [string, number] => [join(ten, one), value + place + 1]),
      );
    }
    const namesOf = (some: [string, number][]) =>
      // The longest first, so that "twenty-five" isn't "20-five".
      `(?:${some
        .map(([name]) => name)
        .sort((one, other) => other.length - one.length)
        .join('|')})`.replaceAll(' ', '[- ]');
    const [hours, others] = [namesOf(all.slice(0, 12)), namesOf(all.slice(12))];
    const pattern = new RegExp(
      `${AT}${hours}(?=${TO_MINUTES}${others}(?!\\p{L}))|(?<![\\p{L}\\d-]|(?:menos|moins|meno) )${others}(?![\\p{L}-]| (?:past|to) )`,
      'giu',
    );
    return [language, { values: new Map(all), pattern }];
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
