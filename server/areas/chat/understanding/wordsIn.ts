/** The segmenter is slow, and a Latin word between blanks needs none. */
export const wordsIn = (text: string): string[] =>
  text.split(/\s+/).flatMap((piece) => {
    const word = LATIN_WORD.exec(piece)?.[1];
    if (word) return word;
    const parts = [...segmenter.segment(piece.slice(0, MOST_UNPARTED))];
    return parts.flatMap(({ isWordLike, segment }) => (isWordLike ? segment : []));
  });

const LATIN_WORD = /^([\p{Script=Latin}\d]+(?:['’]\p{Script=Latin}+)?)[.,;:!?]*$/u;

const segmenter = new Intl.Segmenter(undefined, { granularity: 'word' });

/** Chinese and Japanese say as much in a fifth of the signs. */
const MOST_UNPARTED = 60;
