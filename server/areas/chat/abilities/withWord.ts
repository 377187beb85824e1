import type { Answer } from '../assistantTypes';

/** Says something before the first of what was done. */
export const withWord = (word: string, { earlier: [first, ...others] = [], ...last }: Answer): Answer =>
  first
    ? { ...last, earlier: [withWord(word, first), ...others] }
    : { ...last, text: `${word}\n\n${last.text}`.trim() };
