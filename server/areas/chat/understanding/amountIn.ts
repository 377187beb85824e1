import { NUMBER, NUMBERS, ORDINAL } from './amountWords';
import { eastNumber } from './time/eastNumbers';

/** How much of something is meant: "two eggs", "half the rice", 「卵を3個」. Null when it isn't said. */
export function amountIn(said: string): number | null {
  const all = said.replace(ORDINAL, ' ').match(NUMBER) ?? [];
  // "An apple" counts nothing.
  const words = all.filter((word) => !/^an?$/i.test(word));
  const isPart = (word: string) => numberOf(word) < 1;
  const number = words.find(isPart) ?? words.find((word) => /\d/.test(word)) ?? words[0];
  return number ? numberOf(number) : null;
}

/** Which one in a row is meant, as in "my 4th glass": 0 when none is. The word for a third part is that for the third, too. */
export function placeIn(said: string): number {
  const number = numberOf(said.match(ORDINAL)?.[0].match(NUMBER)?.[0] ?? '');
  return number && number < 1 ? Math.round(1 / number) : number;
}

export const numberOf = (word: string): number =>
  NUMBERS.get(word.toLowerCase()) ?? (Number(word.replace(',', '.')) || eastNumber(word));
