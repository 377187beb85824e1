import { lightLetters } from '../../../core/lightLetters';
import { remembered } from '../../../core/remembered';

/** The letters that Latin ones are made of, as many write no others in a hurry. Each sign keeps its place. */
export const bare = (words: string): string =>
  words.replace(/(?![a-z])\p{Script=Latin}/gu, (sign) => sign.replace('đ', 'd').normalize('NFD').charAt(0));

/** The same for French, Spanish and Italian alone: a German umlaut stays. */
export const withoutAccents = (text: string): string => text.replace(/[áàâéèêíìîóòôúùûñç]/gi, bare);

/** Phrases are many and each is tried on all that is said, so they are made ready once. */
const looseOf = remembered(10_000, (source) => new RegExp(lightLetters(withoutAccents(source)), 'iusd'));

/** All phrases are tried on the same text. */
const lastPlain = remembered(5, withoutAccents);

/** The named parts of a phrase as they were written, also by those who leave the accents out; null when it isn't that. */
export function partsOfPhrase(phrase: RegExp, text: string): Record<string, string | undefined> | null {
  const found = looseOf(phrase.source).exec(lastPlain(text));
  const places = Object.entries(found?.indices?.groups ?? {});
  return found && Object.fromEntries(places.map(([name, place]) => [name, place && text.slice(...place)]));
}
