import { asPattern } from '../../../core/asPattern';
import { DOING } from './correctionWords';
import { FROM_SHOP, PRICE } from './dayWords';
import { ONLY_TALK } from './examples/meanings';
import { groceriesIn } from './groceryWords';
import type { ChatLanguage } from './languageOf';
import { isSure } from './likely';
import {
  ADDED,
  ALL_HAD,
  AT_SHOP,
  BESIDE_SHOPPING,
  BETWEEN_THINGS,
  FOR_SUM,
  HAD,
  PART_END,
  STRUCK,
  TO_GET,
  WANTED,
  WHO_WANTS,
} from './shoppingWords';
import { isOfRow } from './thingsIn';
import { asWord, LATIN, wordsFor } from './words';

/** What becomes of each thing. */
export interface Shopping {
  /** What was bought, or is there. */
  had: string[];
  /** What is still to be bought. */
  wanted: string[];
  /** What is to go from the list. */
  struck: string[];
  /** What is to go on it at once. */
  added: string[];
  /** All else that was to be bought is there. */
  isAll: boolean;
  /** So is what was just spoken of: "those I did buy, only the bread is missing". */
  isThose: boolean;
  /** The same was said of all, pauses part them, and each is a known thing. */
  isPlain: boolean;
}

type State = 'had' | 'wanted' | 'struck' | 'added';

/** Signs that no keyboard has stand for what a sentence tells, and the things that it names follow them. */
const [HAS, WANTS, STRIKES, ADDS] = ['\ue001', '\ue002', '\ue003', '\ue004'];
const [ENDS, PAUSE, AND, FIRST] = ['\ue011', '\ue012', '\ue013', 0xe100];
const STATES: [sign: string, State][] = [
  [HAS, 'had'],
  [WANTS, 'wanted'],
  [STRIKES, 'struck'],
  [ADDS, 'added'],
];
/** "We need milk, put it on the list" says one thing. */
const SAME = /^(?:wanted|added)$/;
const ONLY_HAD = new RegExp(`^[${HAS}${ENDS}${PAUSE}]*${HAS}[${HAS}${ENDS}${PAUSE}]*$`);
const T = '[\ue100-\ue1ff]';
const UNPARTED = new RegExp(T + T);
/** Things that nothing but pauses part. */
const RUN = new RegExp(`${T}(?:[${PAUSE}${AND}]*${T})*`, 'gu');
const BREAK = new RegExp(`[${ENDS}${PAUSE}${AND}]`);
/** "2 kg (of) ", "(3)" */
const AMOUNTS =
  /[\s:()x×]+|\d[\d.,]*(?:\s*(?:kg|g|gr|l|ml|cl|lb|oz|lit(?:er|re)s?|kilos?|pfund)(?!\p{L}))?/giu;
/** A word that no list knows stands between these. */
const UNKNOWN =
  /(?<=(?:^|[\ue001-\ue013])\s*)[\p{Script=Latin}'’-]+(?: +[\p{Script=Latin}'’-]+){0,2}(?=\s*(?:$|[\ue001-\ue013]))/gu;

const ALL_EXCEPT = new RegExp(
  `(?:(?<!\\p{L})(?:${wordsFor('allOfIt', LATIN)}) )?(?:${asWord('allExcept').source})|除了`,
  'iu',
);

/** Few messages have a word of it. */
export const isOfShopping = (text: string): boolean =>
  [FROM_SHOP, HAD, WANTED, STRUCK].some((words) => text.search(words) >= 0);

/** The same with what is to go on the list, as most things to do are. */
export const isOfShoppingList = (text: string): boolean =>
  isOfShopping(text) || [ADDED, TO_GET, WHO_WANTS].some((words) => text.search(words) >= 0);

/**
 * What somebody tells of things to buy, whether or not commas part them: "got milk n eggs they had no cat litter", "add
 * bananas and take off the bread". Its things are those on the `list`, all groceries, and what else stands in a row of things
 * that are wanted; null when it tells anything else.
 */
export function shoppingIn(text: string, list: string[], language: ChatLanguage): Shopping | null {
  const things: string[] = [];
  const sign = (name: string) => ` ${String.fromCharCode(FIRST + things.push(name) - 1)} `;
  let told = text.replace(FOR_SUM, ' ').replace(PRICE, ' ').replace(FROM_SHOP, ` ${HAS} `);
  const all = text.toLowerCase();
  const known = list.filter((name) => all.includes(name.toLowerCase())).sort((a, b) => b.length - a.length);
  for (const names of [known, () => groceriesIn(told)])
    for (const name of typeof names === 'function' ? names() : names) {
      const end = /\p{Script=Latin}/u.test(name) ? '(?!\\p{L})' : '';
      told = told.replace(new RegExp(`${end && '(?<!\\p{L})'}${asPattern(name)}${end}`, 'iu'), sign);
    }
  const isAll = ALL_EXCEPT.test(told);
  const marked = told
    .replace(ALL_EXCEPT, ` ${WANTS} `)
    .replace(WHO_WANTS, ` ${WANTS} `)
    .replace(ADDED, ` ${ADDS} `)
    .replace(WANTED, ` ${WANTS} `)
    .replace(STRUCK, ` ${STRIKES} `)
    .replace(HAD, ` ${HAS} `)
    .replace(TO_GET, ` ${WANTS} `)
    .replace(PART_END, ` ${ENDS} `)
    .replace(/\s*[,，、\n]\s*/gu, ` ${PAUSE} `)
    .replace(BETWEEN_THINGS, ` ${AND} `)
    .replace(AT_SHOP, ' ')
    .replace(ALL_HAD, ' ')
    .replace(BESIDE_SHOPPING, ' ')
    .replace(AMOUNTS, ' ');
  const firstUnknown = things.length;
  const isTalk = () => isSure(text, language, ONLY_TALK);
  const row = marked.replace(UNKNOWN, (words) =>
    partsIn(words, language)
      .map((name) => (isOfRow(name, language) && !isTalk() ? sign(name) : name))
      .join(' '),
  );
  const signs = row.replaceAll(' ', '');
  const none = { had: [], wanted: [], struck: [], added: [], isAll: false, isThose: false, isPlain: false };
  if (ONLY_HAD.test(signs) && text.search(ALL_HAD) >= 0) return { ...none, isThose: true };
  if (!things.length || things.length > 100 || /[^\ue001-\ue1ff]/u.test(signs)) return null;
  const namesIn = (signs: string) => [...signs].flatMap((one) => things[one.charCodeAt(0) - FIRST] ?? []);
  if (isAll)
    return signs.includes(HAS) && !signs.includes(STRIKES)
      ? { ...none, wanted: namesIn(signs), isAll }
      : null;
  const parts = partsOf(signs);
  if (!parts) return null;
  const of = (state: State) =>
    parts.told.flatMap((part) => (part.state === state ? namesIn(part.things) : []));
  const isKnown = firstUnknown === things.length;
  // Only what is wanted may be anything: "bought a car" is no news of the list, and "add a call with mum" an order of its own.
  const isNew = (name: string) => things.indexOf(name) >= firstUnknown;
  if (
    !isKnown &&
    ([...of('had'), ...of('struck')].some(isNew) || parts.told.every(({ state }) => state === 'added'))
  )
    return null;
  const isParted = (isKnown || !things[1]) && !UNPARTED.test(signs) && text.search(WHO_WANTS) < 0;
  const isPlain = isParted && new Set(parts.told.map(({ state }) => state)).size < 2;
  return {
    ...{ had: of('had'), wanted: of('wanted'), struck: of('struck'), added: of('added') },
    ...{ isAll, isThose: parts.isThose, isPlain },
  };
}

/** German writes a name as one word, but for what tells of which sort it is: "klebeband schrauben", "neue schrauben". */
const partsIn = (words: string, language: ChatLanguage): string[] =>
  language === 'de' && !DOING.test(words) ? words.split(/(?<!(?:^| )\p{L}+e[nmrs]?) +/u) : [words];

/** Each thing with what was said of it, before it or behind it; null where that isn't clear. */
function partsOf(signs: string): { told: { things: string; state: State }[]; isThose: boolean } | null {
  const runs = [...signs.matchAll(RUN)].map(({ index, 0: things }) => ({ things, index }));
  const endOf = (at: number) => (runs[at] ? runs[at].index + runs[at].things.length : 0);
  const states = runs.map(() => ({ before: '', behind: '' }));
  const isTold = (words = '') => stateIn(words) !== null;
  let isThose = false;
  for (let at = 0; at <= runs.length; at++) {
    const [last, next] = [states[at - 1], states[at]];
    const words = signs.slice(endOf(at - 1), runs[at]?.index);
    const pause = words.search(BREAK);
    const [first, then] = pause < 0 ? [words, ''] : [words.slice(0, pause), words.slice(pause)];
    if (!next) Object.assign(last ?? {}, { behind: words });
    else if (!last) {
      // "Those I have. Only bread …"
      const behind = signs.slice(endOf(at), runs[1]?.index);
      const own = stateIn(then) ?? stateIn(behind);
      isThose = isTold(first) && pause >= 0 && !!own && own !== stateIn(first);
      if (isThose && stateIn(first) !== 'had') return null;
      next.before = isThose ? then : words;
    } else if (pause >= 0) [last.behind, next.before] = [first, then];
    // "I have bought milk, eggs I need", "got milk need eggs"
    else if (!isTold(last.before) || stateIn(last.before) === stateIn(words)) last.behind = words;
    else next.before = words;
  }
  const told = runs.flatMap(({ things }, at) => {
    const { before = '', behind = '' } = states[at] ?? {};
    const [one, other] = [stateIn(before), stateIn(behind)];
    const isOne = !one || !other || one === other || [one, other].every((state) => SAME.test(state));
    // "Have milk and bread, eggs they had none"
    const pause = Math.max(things.lastIndexOf(PAUSE), things.includes(PAUSE) ? -1 : things.lastIndexOf(AND));
    return isOne || pause < 0
      ? { things, state: stateIn(before + behind) }
      : [
          { things: things.slice(0, pause), state: one },
          { things: things.slice(pause), state: other },
        ];
  });
  // "Milk. Eggs. We need both"
  const known = told.map(({ things, state }, at) => {
    const near = told.slice(at).find((one) => one.state) ?? told.filter((one) => one.state).at(-1);
    return { things, state: state ?? near?.state };
  });
  const isClear = (one: (typeof known)[number]): one is { things: string; state: State } => !!one.state;
  return known.every(isClear) ? { told: known, isThose } : null;
}

/** The last word counts, but what is to go on the list does so, whoever needs it. */
function stateIn(words: string): State | null {
  if (words.includes(ADDS)) return 'added';
  const last = [...words].filter((one) => STATES.some(([sign]) => sign === one)).at(-1);
  return STATES.find(([sign]) => sign === last)?.[1] ?? null;
}
