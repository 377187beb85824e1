import { AMOUNTS, ORDINAL } from './amountWords';

const NUMBER = /\d+(?:[.,]\d+)?(?![\d/])/;
// A word of letters stands for itself; signs may stand anywhere.
const PATTERNS = AMOUNTS.map(
  ([words, value]) =>
    [new RegExp(`(?<![\\p{Script=Latin}\\d])(?:${words})(?![\\p{Script=Latin}\\d])`, 'iu'), value] as const,
);

/** How much of something is meant: "two eggs", "half the rice", 「卵を3個」. Null when it isn't said. */
export function amountIn(said: string): number | null {
  // "My third glass" is one.
  const text = said.replace(ORDINAL, ' ');
  const [part] = PATTERNS.slice(0, 3).filter(([words]) => words.test(text));
  if (part) return part[1];
  const digits = NUMBER.exec(text)?.[0];
  if (digits) return Number(digits.replace(',', '.'));
  return PATTERNS.find(([words]) => words.test(text))?.[1] ?? null;
}
