import { asPattern } from '../../../core/asPattern';
import { GAP } from './readTime';
import type { Part } from './time/composeTime';

/** Where something stands in a text. */
export type Place = Pick<Part, 'start' | 'end'>;

/** A text with other words in one of its places. */
export const put = (words: string, { start, end }: Place, text: string): string =>
  text.slice(0, start) + words + text.slice(end);

/** A text without some of its parts, which come in their order. */
export const leaveOut = (parts: Place[], text: string, sign = GAP): string =>
  parts.reduceRight((rest, part) => put(sign, part, rest), text);

/** Where whole words stand; a number may have more behind it: "7pm". */
export function placeOf(words: string, sentence: string): Place | null {
  const sign = /^\d+$/.test(words) ? '\\d' : '[\\p{Script=Latin}\\d]';
  const found = words && new RegExp(`(?<!${sign})${asPattern(words)}(?!${sign})`, 'iu').exec(sentence);
  return found ? placeIn(found) : null;
}

export const placeIn = ({ index, 0: found }: RegExpExecArray) => ({
  start: index,
  end: index + found.length,
});
