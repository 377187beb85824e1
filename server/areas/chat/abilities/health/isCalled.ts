import { isNamed } from '../tasks/matchTasks';

/** "Schilddrüse" is the "Schilddrüsentablette", but "vitamin D" no "Vitamin B12". */
export function isCalled(name: string, title: string): boolean {
  const words = (text: string) =>
    text
      .toLowerCase()
      .split(/[\s,.:;!?]+/)
      .filter(Boolean);
  const begins = (word: string) => words(title).some((other) => other.startsWith(word));
  return !!name && (isNamed(name, title) || (name.length > 2 && words(name).every(begins)));
}

/** The names of medicines are hard to spell: "conerta", "medikinett", "ritlain". */
export function isLike(one: string, other: string): boolean {
  const pairsOf = (word: string) =>
    [...word.toLowerCase()].flatMap((sign, at, all) => (at ? `${all[at - 1]}${sign}` : []));
  const [pairs, others] = [pairsOf(one), pairsOf(other)];
  const shared = pairs.filter((pair) => others.includes(pair)).length;
  const lettersOf = (word: string) => [...word.toLowerCase()].sort().join('');
  const isNear = (2 * shared) / (pairs.length + others.length) > 0.6 || lettersOf(one) === lettersOf(other);
  return pairs.length > 3 && others.length > 3 && isNear;
}
