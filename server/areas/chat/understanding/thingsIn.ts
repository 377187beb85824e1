import { AMOUNT, ARTICLE, BETWEEN, FIRST, LAST, LINK, MORE, NUMBERS, UNITS } from './amountWords';
import { isCommonWord } from './commonWords';
import type { Wish } from './examples/meanings';
import { isFillerWord } from './fillerWords';
import { groceryIn } from './groceryWords';
import type { ChatLanguage } from './languageOf';
import { nameFor } from './meaningOf';

export interface Thing {
  name: string;
  /** Whole units; 0 or less only if somebody says so. */
  quantity: number;
  /** Null when only a number was said. */
  unit: string | null;
  /** Days from today to its last one; null when nobody spoke of it. */
  goodFor: number | null;
}

/** A sign that no keyboard has says how many days a thing is good: the rest reads as if nobody had spoken of it. */
export const signFor = (days: number): string => String.fromCharCode(TODAY_SIGN + days);
export const SIGN = /\s*([\ue000-\uf8ff])\s*/u;
const TODAY_SIGN = 0xe400;

/** "Two bottles of wine", "6 eggs" and 「牛乳2本」 as what there is and how much of it. */
function thingIn(words: string): Thing {
  const sign = SIGN.exec(words)?.[1];
  const goodFor = sign ? sign.charCodeAt(0) - TODAY_SIGN : null;
  const plain = words.replace(SIGN, ' ').trim().replace(ARTICLE, '');
  const said = FIRST.exec(plain)?.groups ?? LAST.exec(plain)?.groups;
  const { count = '', unit = '', name = '' } = said ?? {};
  const number = NUMBERS.get(count.toLowerCase()) ?? Number(count.replace(',', '.').replace('−', '-'));
  if (!name || number > MOST) return { name: plain, quantity: 1, unit: null, goodFor };
  const [known = null, , size = 1] = UNITS.find(([, pattern]) => pattern.test(unit)) ?? [];
  // Stocks are counted in whole units.
  const isInMl = known === 'liter' && number % 1 > 0;
  const quantity = number > 0 ? Math.max(1, Math.round(number * (isInMl ? 1000 : size))) : number;
  return { name: name.trim(), quantity, unit: isInMl ? 'ml' : known, goodFor };
}

/** Nobody has more of a thing at home. */
const MOST = 9999;

export const withoutArticle = (words: string): string => words.replace(ARTICLE, '');

/** Those of what somebody names in one breath. */
export const thingsIn = (words: string): Thing[] => partsOf(words).map(thingIn);

export const partsOf = (words: string): string[] =>
  words.split(BETWEEN).flatMap((part) => part.trim().replace(MORE, '') || []);

/** What a sentence names of the household, one by one and without what else it tells, as "got" or "we're out of". */
export function namedIn(text: string, meaning: Wish, language: ChatLanguage): string[] {
  const all = nameFor(meaning, text, language);
  const names: string[] = [];
  for (const part of partsOf(text)) {
    const thing = withoutArticle(part);
    const name = nameFor(meaning, part, language) || (isOnlyName(thing) ? thing : '');
    // "Milk, halloumi and rocket", but "met Tom and got bread"
    const isMeant =
      groceryIn(name) || (meaning === 'food.out' ? all.includes(name) : names.length > 0 && name === thing);
    if (name && isMeant) names.push((AMOUNT.exec(part.slice(0, part.indexOf(name)))?.[0] ?? '') + name);
  }
  return names;
}

/** "Milk for mum" is more than the name of a thing. */
export const isOnlyName = (words: string): boolean =>
  !words
    .toLowerCase()
    .split(/\s+/)
    .some((word) => (isCommonWord(word) || isFillerWord(word)) && !NUMBERS.has(word) && !LINK.test(word));
