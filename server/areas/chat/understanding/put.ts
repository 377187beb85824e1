import type { Part } from './time/composeTime';

/** Where something stands in a text. */
type Place = Pick<Part, 'start' | 'end'>;

/** A text with other words in one of its places. */
export const put = (words: string, { start, end }: Place, text: string): string =>
  text.slice(0, start) + words + text.slice(end);
