import type { ChatLanguage } from '../languageOf';
import { de } from './de';
import { en } from './en';
import { es } from './es';
import { fr } from './fr';
import { it } from './it';
import { ja } from './ja';
import { ko } from './ko';
import { vi } from './vi';
import { zh } from './zh';

type Name = keyof typeof en;

/**
 * How a language tells of danger: in small letters, without apostrophes, and without accents but for those by which words
 * differ. What each name is for stands in English. Whoever writes mixes languages, so a text is tried on all of them.
 */
export type Words = { [name in Name]?: string };

/** In their letters words stand apart. */
const LATIN: { [language in ChatLanguage]?: Words } = { en, de, fr, es, it, vi };
const EAST: { [language in ChatLanguage]?: Words } = { ja, ko, zh };
const ALL = { ...LATIN, ...EAST };

/** All alternatives, to be built into a pattern of one's own. */
export const wordsFor = (name: Name, languages = ALL): string =>
  Object.values(languages)
    .flatMap((words) => words[name] ?? [])
    .join('|');

/** Found as words of their own. */
export const asWords = (...names: Name[]): RegExp => {
  const [latin, east] = [LATIN, EAST].map((of) => names.map((name) => wordsFor(name, of)).filter(Boolean));
  return new RegExp([`(?<!\\p{L})(?:${latin?.join('|')})(?!\\p{L})`, ...(east ?? [])].join('|'), 'u');
};

/** Found where no Latin letters join them, though others may: 「Xanaxを」. */
export const unjoined = (words: string, flags = 'u'): RegExp =>
  new RegExp(`(?<!\\p{Script=Latin})(?:${words})(?!\\p{Script=Latin})`, flags);

/** One pattern a language, made of its own words. */
export const inEach = (pattern: (its: (name: Name) => string) => string): [ChatLanguage, RegExp][] =>
  (Object.keys(ALL) as ChatLanguage[]).map((language) => {
    const words = pattern((name) => wordsFor(name, { [language]: ALL[language] }));
    return [language, new RegExp(language in EAST ? words : `(?<!\\p{L})(?:${words})(?!\\p{L})`, 'u')];
  });
