import { POLITE_AFTER, POLITE_BEFORE, POLITE_BEFORE_IN_EAST } from './answerWords';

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
