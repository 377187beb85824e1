import { asPattern } from '../../../core/asPattern';
import { FROM_SHOP, PRICE } from './dayWords';
import { groceriesIn } from './groceryWords';
import { AT_SHOP, BESIDE_SHOPPING, HAD, PART_END, STRUCK, WANTED } from './shoppingWords';
import { asWord, LATIN, wordsFor } from './words';

export interface Shopping {
  /** What was bought, or is there. */
  had: string[];
  /** What is still to be bought. */
  wanted: string[];
  /** What is to go from the list. */
  struck: string[];
  /** All else that was to be bought is there. */
  isAll: boolean;
}

/** Signs that no keyboard has stand for what a sentence tells, and the things that it names follow them. */
const [HAS, WANTS, STRIKES, ENDS, FIRST] = ['\ue001', '\ue002', '\ue003', '\ue004', 0xe100];
const T = '[\ue100-\ue1ff]';

/** What was said of things stands before them all or behind them all. */
const PART = new RegExp(
  [
    `(?<had>${HAS}[${HAS}${ENDS}]*${T}+(?:${HAS}+(?!${T}+(?!${WANTS})))?|${T}+${HAS}+)`,
    `(?<wanted>${WANTS}[${WANTS}${ENDS}]*${T}+(?:${WANTS}+(?!${T}+(?!${HAS})))?|${T}+${WANTS}+)`,
    ENDS,
  ].join('|'),
  'gu',
);

const ALL_EXCEPT = new RegExp(
  `(?:(?<!\\p{L})(?:${wordsFor('allOfIt', LATIN)}) )?(?:${asWord('allExcept').source})|除了`,
  'iu',
);

/** Few messages have a word of it. */
export const isOfShopping = (text: string): boolean =>
  [FROM_SHOP, HAD, WANTED, STRUCK].some((words) => text.search(words) >= 0);

/**
 * What somebody tells of things to buy, whether or not commas part them: "got milk n eggs they had no cat litter". Its things
 * are those on the `list` and all groceries; null when it tells anything else.
 */
export function shoppingIn(text: string, list: string[]): Shopping | null {
  const things: string[] = [];
  const sign = (name: string) => ` ${String.fromCharCode(FIRST + things.push(name) - 1)} `;
  let told = text.replace(PRICE, ' ').replace(FROM_SHOP, ` ${HAS} `);
  const all = text.toLowerCase();
  const known = list.filter((name) => all.includes(name.toLowerCase())).sort((a, b) => b.length - a.length);
  for (const names of [known, () => groceriesIn(told)])
    for (const name of typeof names === 'function' ? names() : names) {
      const end = /\p{Script=Latin}/u.test(name) ? '(?!\\p{L})' : '';
      told = told.replace(new RegExp(`${end && '(?<!\\p{L})'}${asPattern(name)}${end}`, 'iu'), sign);
    }
  if (things.length > 100) return null;
  const isAll = ALL_EXCEPT.test(told);
  const marked = told
    .replace(ALL_EXCEPT, ` ${WANTS} `)
    .replace(WANTED, ` ${WANTS} `)
    .replace(STRUCK, ` ${STRIKES} `)
    .replace(HAD, ` ${HAS} `)
    .replace(PART_END, ` ${ENDS} `)
    .replace(AT_SHOP, ' ')
    .replace(BESIDE_SHOPPING, ' ');
  const signs = marked.replace(/[\s\d,:()x×]+/gu, '');
  const namesIn = (signs: string) => [...signs].flatMap((one) => things[one.charCodeAt(0) - FIRST] ?? []);
  if (!namesIn(signs).length || /[^\ue000-\ue1ff]/u.test(signs)) return null;
  const has = (one: string) => signs.includes(one);
  const none = { had: [], wanted: [], struck: [], isAll: false };
  if (isAll) return has(HAS) && !has(STRIKES) ? { ...none, wanted: namesIn(signs), isAll } : null;
  // "Strike the milk, it's there"
  if (!has(WANTS))
    return has(HAS)
      ? { ...none, had: namesIn(signs) }
      : has(STRIKES)
        ? { ...none, struck: namesIn(signs) }
        : null;
  if (has(STRIKES) || signs.replace(PART, '')) return null;
  const parts = [...signs.matchAll(PART)];
  const of = (state: 'had' | 'wanted') => parts.flatMap(({ groups }) => namesIn(groups?.[state] ?? ''));
  return { ...none, had: of('had'), wanted: of('wanted') };
}
