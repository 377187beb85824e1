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
import { zh } from './zh';

type Name = keyof typeof en;

/**
 * What a language has for each thing that the assistant listens for, as the alternatives of a pattern. Whoever writes
 * mixes languages, so a text is tried on all of them at once.
 */
export type Words = { [name in Name]?: RegExp };

const OWN: { [language in ChatLanguage]?: Words } = { en, de, fr, es, it, vi };
const BY_LANGUAGE: Record<ChatLanguage, Words> = {
  ...{ en, de, fr, es, it, vi, ja, ko, zh },
  ...{ 'zh-TW': zh, 'zh-HK': zh },
};

/** In their letters words stand apart. */
export const LATIN = Object.values(OWN);
export const EAST: Words[] = [ja, ko, zh];

/** All alternatives, to be built into a pattern of one's own. */
export const wordsFor = (name: Name, languages = [...LATIN, ...EAST]): string =>
  lightLetters(languages.flatMap((words) => words[name]?.source ?? []).join('|'));

/** Those of one language alone, for what is said otherwise in each; nothing is found where it has none. */
export const wordsOf = (language: ChatLanguage, name: Name): string =>
  lightLetters(BY_LANGUAGE[language][name]?.source ?? '(?!)');

/** Found wherever one of them stands, if only within another word. */
export const anyOf = (name: Name): RegExp => new RegExp(wordsFor(name), 'iu');

/** Found as a word of its own. */
export const asWord = (name: Name): RegExp => apart(name, '(?!\\p{L})');

/** The same with the words of one language only, or with those of all that don't set them apart. */
export const asWordOf = (language: ChatLanguage, name: Name): RegExp => {
  const own = OWN[language];
  return new RegExp(own ? `(?<!\\p{L})(?:${wordsFor(name, [own])})(?!\\p{L})` : wordsFor(name, EAST), 'iu');
};

/** Found where a word begins so. */
export const asWordStart = (name: Name): RegExp => apart(name, '');

/** Found where a text is one of them and nothing else. */
export const asWhole = (name: Name): RegExp => new RegExp(`^(?:${wordsFor(name)})$`, 'iu');

function apart(name: Name, end: string): RegExp {
  const [latin, east] = [wordsFor(name, LATIN), wordsFor(name, EAST)];
  const pattern = [`${lightLetters('(?<!\\p{L})')}(?:${latin})${lightLetters(end)}`, east];
  return new RegExp(pattern.filter(Boolean).join('|'), 'iu');
}
