import { AMOUNTS, ORDINAL } from './amountWords';

const NUMBER = /\d+(?:[.,]\d+)?(?![\d/])/;
// A word of letters stands for itself; signs may stand anywhere.
const PATTERNS = AMOUNTS.map(
  ([words, value]) =>
    [new RegExp(`(?<![\\p{Script=Latin}\\d])(?:${words})(?![\\p{Script=Latin}\\d])`, 'iu'), value] as const,
);

/** How much of something is meant: "two eggs", "half the rice", 「卵を3個」. Null when it isn't said. */
export const amountIn = (said: string): number | null => numberIn(said.replace(ORDINAL, ' '));

/** Which one of several it is: "my 4th glass"; a third has the word of the third. */
export function placeIn(said: string): number | null {
  const place = numberIn(said.match(ORDINAL)?.[0] ?? '');
  return place && Math.round(place < 1 ? 1 / place : place);
}

function numberIn(text: string): number | null {
  const [part] = PATTERNS.slice(0, 3).filter(([words]) => words.test(text));
  if (part) return part[1];
  const digits = NUMBER.exec(text)?.[0];
  if (digits) return Number(digits.replace(',', '.'));
  return PATTERNS.find(([words]) => words.test(text))?.[1] ?? null;
}
