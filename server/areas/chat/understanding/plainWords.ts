import { POLITE_AFTER, POLITE_BEFORE, POLITE_BEFORE_IN_EAST, SMILES } from './answerWords';

const POLITENESS = new RegExp(
  `^(?:(?:(?:${POLITE_BEFORE})(?!\\p{L})|${POLITE_BEFORE_IN_EAST})[\\s,，、]*)+(?=\\S)|[\\s,，、]*(?:(?<!\\p{Script=Latin})(?:${POLITE_AFTER}))?[\\s.!?。！？…]*$`,
  'giu',
);

/** What somebody said without the politeness around it, on one line for each of theirs, with straight apostrophes. */
export const plainWords = (text: string): string =>
  text
    .replaceAll('’', "'")
    .replace(/^[¿¡\s]+/, '')
    .replace(/[^\S\n]+/g, ' ')
    .trim()
    .replace(POLITENESS, '');

/** "Delete it lol 😅" is "delete it"; whoever does nothing but laugh says that. */
export function withoutSmiles(text: string): string {
  const words = text.replace(SMILES, '');
  return /[\p{L}\p{N}]/u.test(words) ? words : text;
}
