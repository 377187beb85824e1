import { NUMBER, NUMBERS, ORDINAL } from './amountWords';
import { eastNumber } from './time/eastNumbers';

/** How much of something is meant: "two eggs", "half the rice", 「卵を3個」. Null when it isn't said. */
export function amountIn(said: string): number | null {
  // "An apple" counts nothing.
  const words = (said.replace(ORDINAL, ' ').match(NUMBER) ?? []).filter((word) => !/^an?$/i.test(word));
  const isPart = (word: string) => numberOf(word) < 1;
  const number = words.find(isPart) ?? words.find((word) => /\d/.test(word)) ?? words[0];
  return number ? numberOf(number) : null;
}

export const numberOf = (word: string): number =>
  NUMBERS.get(word.toLowerCase()) ?? (Number(word.replace(',', '.')) || eastNumber(word));
