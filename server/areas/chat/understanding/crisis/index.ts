import { lightLetters } from '../../../../core/lightLetters';
import type { ChatLanguage } from '../languageOf';
import { de } from './de';
import { en } from './en';
import { es } from './es';
import { fr } from './fr';
import { it } from './it';
import { ja } from './ja';
import { ko } from './ko';
import { vi } from './vi';
import type { Words } from './words';
import { zh } from './zh';

export type Name = keyof Words;

/** In their letters words stand apart. Whoever writes mixes languages, so a text is tried on all of them. */
export const LATIN: { [language in ChatLanguage]?: Words } = { en, de, fr, es, it, vi };
export const EAST: { [language in ChatLanguage]?: Words } = { ja, ko, zh };
const ALL = { ...LATIN, ...EAST };

/** Any of the words, to be built into a pattern of one's own; where nobody has any, it finds nothing. */
export const oneOf = (names: Name | Name[], languages = ALL): string => {
  const all = Object.values(languages).flatMap((words) =>
    [names].flat().flatMap((name) => words[name] ?? []),
  );
  return lightLetters(`(?:${all.join('|') || '(?!)'})`);
};

/** Found as words of their own. */
export const asWords = (names: Name | Name[], flags = 'u'): RegExp =>
  new RegExp(`${apart(oneOf(names, LATIN))}|${oneOf(names, EAST)}`, flags);

const apart = (words: string) => lightLetters(`(?<!\\p{L})(?:${words})(?!\\p{L})`);

/** Found where no Latin letters join them, though others may: 「Xanaxを」. */
export const unjoined = (words: string, flags = 'u'): RegExp =>
  new RegExp(`(?<!\\p{Script=Latin})(?:${words})(?!\\p{Script=Latin})`, flags);

/** One pattern a language, made of its own words. */
export const inEach = (pattern: (its: (name: Name) => string) => string): [ChatLanguage, RegExp][] =>
  (Object.keys(ALL) as ChatLanguage[]).map((language) => {
    const words = pattern((name) => oneOf(name, { [language]: ALL[language] }));
    return [language, new RegExp(language in EAST ? words : apart(words), 'u')];
  });
