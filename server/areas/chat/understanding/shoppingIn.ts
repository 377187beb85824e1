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
  BUT_NONE,
  BUT_ONLY,
  FOR_SUM,
  HAD,
  NO_NAME,
  NOT_HAD,
  NOT_NEEDED,
  ONLY_THIS,
  PART_END,
  SETTLED,
  STRUCK,
  SWALLOWED,
  THE_REST_HAD,
  TO_GET,
  WANTED,
  WHO_WANTS,
} from './shoppingWords';
import { isOfRow } from './thingsIn';
import { asWord, wordsFor } from './words';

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
/** "(I have the milk), only bread": nothing more is said of what is left. */
const ONLY = '\ue014';
const ONLY_LEFT = new RegExp(`([\ue100-\ue1ff].*)${ONLY}([\ue100-\ue1ff${AND}]+)$`);
/** A letter that no keyboard has, so that these stay one word. */
const JOINED = '\u02b9';
const OF_ANOTHER =
  /(?<=\p{Script=Latin}{3}|[\ue100-\ue1ff]) +((?:de|à|a|di|da) +|d['’])(?=\p{Script=Latin}{3})/giu;
/** Behind these words begins another thing, also where nothing else parts them. */
const SPLIT = ' \ue015 ';
const SOME = /(?<!\p{L})(?:d[ue]s?|de la|une?|un[ao]s?|del(?:la)?|dei|las?|los|les?)(?!\p{L})/giu;
/** Several sentences */
const APART = new RegExp(`[\ue100-\ue1ff].*${ENDS}.*[\ue100-\ue1ff]`);
const CLAUSE_END = /[,;.!?，、。；！？]/;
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
  /(?<=(?:^|[\ue001-\ue1ff])\s*)[\p{Script=Latin}'’\u02b9-]+(?: +[\p{Script=Latin}'’\u02b9-]+){0,3}(?=\s*(?:$|[\ue001-\ue1ff]))/gu;

/** "Got everything (except …)": without the first word it may be nothing at all, "had nothing but coffee". */
const ALL_EXCEPT = new RegExp(
  `(?:${ALL_HAD.source})(?<way>[^,;.!?]{0,30}?)[\\s,]*(?:(?:${asWord('allExcept').source}|${BUT_ONLY.source}))|除了(?=.*(?:都|全))`,
  'iu',
);
/** "Only the bird food, the rest is bought" */
const REST_HAD = new RegExp(`[\\s,.;]*(?:${THE_REST_HAD.source})`, 'iu');

/** Few messages have a word of it. */
export const isOfShopping = (text: string): boolean =>
  [FROM_SHOP, HAD, WANTED, STRUCK, NOT_NEEDED, NOT_HAD, ALL_EXCEPT, REST_HAD].some(
    (words) => text.search(words) >= 0,
  );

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
  if (SWALLOWED.test(text)) return null;
  const isTold = text.search(HAD) >= 0 || FROM_SHOP.test(text);
  if (!isTold && BUT_NONE.test(text)) return null;
  let told = text
    .replace(SETTLED, ' ')
    .replace(FOR_SUM, ' ')
    .replace(PRICE, ' ')
    .replace(FROM_SHOP, ` ${HAS} `);
  const all = text.toLowerCase();
  const known = list.filter((name) => all.includes(name.toLowerCase())).sort((a, b) => b.length - a.length);
  for (const names of [known, () => groceriesIn(told)])
    for (const name of typeof names === 'function' ? names() : names) {
      const end = /\p{Script=Latin}/u.test(name) ? '(?!\\p{L})' : '';
      told = told.replace(new RegExp(`${end && '(?<!\\p{L})'}${asPattern(name)}${end}`, 'iu'), sign);
    }
  const none = { had: [], wanted: [], struck: [], added: [], isAll: false, isThose: false, isPlain: false };
  const namesIn = (signs: string) => [...signs].flatMap((one) => things[one.charCodeAt(0) - FIRST] ?? []);
  const except = allExcept(told);
  if (except) {
    const [first = '', ...more] = except.split(CLAUSE_END);
    const isNamesOnly = (part: string) =>
      !/\p{L}/u.test(part.replace(BETWEEN_THINGS, ' ').replace(BESIDE_SHOPPING, ' '));
    const clauses = more.findIndex((part) => !isNamesOnly(part));
    const left = namesIn([first, ...more.slice(0, clauses < 0 ? more.length : clauses)].join(''));
    const name = first.replace(BESIDE_SHOPPING, ' ').trim();
    const isThing = isTold && !left.length && name.split(/\s+/).length < 4 && isOfRow(name, language);
    return left.length || isThing ? { ...none, wanted: left.length ? left : [name], isAll: true } : null;
  }
  const isRomance = /^(?:fr|es|it)/.test(language);
  const marked = told
    .replace(NOT_NEEDED, ` ${STRIKES} `)
    .replace(NOT_HAD, ` ${WANTS} `)
    .replace(WHO_WANTS, ` ${WANTS} `)
    .replace(ADDED, ` ${ADDS} `)
    .replace(WANTED, ` ${WANTS} `)
    .replace(STRUCK, ` ${STRIKES} `)
    .replace(HAD, ` ${HAS} `)
    .replace(TO_GET, ` ${WANTS} `)
    .replace(ONLY_THIS, ` ${ONLY} `)
    .replace(PART_END, ` ${ENDS} `)
    .replace(/\s*[,，、\n]\s*/gu, ` ${PAUSE} `)
    .replace(BETWEEN_THINGS, ` ${AND} `)
    // "Colle à bois", but "du haché des oignons"
    .replace(isRomance ? OF_ANOTHER : /(?!)/, (_, way) => JOINED + way.trim() + JOINED)
    .replace(isRomance ? SOME : /(?!)/, SPLIT)
    .replace(AT_SHOP, ' ')
    .replace(ALL_HAD, ' ')
    .replace(BESIDE_SHOPPING, ' ')
    .replace(AMOUNTS, ' ');
  const firstUnknown = things.length;
  const isTalk = () => isSure(text, language, ONLY_TALK);
  const row = marked.replace(UNKNOWN, (joined, at: number) => {
    const words = joined.replaceAll(`'${JOINED}`, "'").replaceAll(JOINED, ' ').trim();
    const [last] = /[\ue100-\ue1ff](?= *$)/.exec(marked.slice(0, at)) ?? [];
    const [next] = /(?<=^ *)[\ue100-\ue1ff]/.exec(marked.slice(at + joined.length)) ?? [];
    // Each syllable stands for itself in Vietnamese, and "not (bread)" is no sort of it.
    if ((last || next) && (language === 'vi' || NO_NAME.test(words))) return joined;
    const { own, before, behind } = sortIn(words, language, {
      isFirst: !marked.slice(0, at).trim(),
      hasLast: !!last,
      hasNext: !!next,
    });
    const rename = (one: string, way: (name: string) => string) => {
      const place = one.charCodeAt(0) - FIRST;
      things[place] = way(things[place] ?? '');
    };
    if (next && before) rename(next, (name) => `${before} ${name}`);
    if (last && behind) rename(last, (name) => `${name} ${behind}`);
    return partsIn(own, language)
      .map((name) =>
        name && all.includes(name.toLowerCase()) && isOfRow(name, language) && !isTalk() ? sign(name) : name,
      )
      .join(' ');
  });
  const signs = row
    .replaceAll('\ue015', '')
    .replaceAll(' ', '')
    .replace(ONLY_LEFT, `$1${ENDS}${WANTS}$2`)
    .replaceAll(ONLY, ENDS);
  if (ONLY_HAD.test(signs) && text.search(ALL_HAD) >= 0) return { ...none, isThose: true };
  if (!things.length || things.length > 100 || /[^\ue001-\ue1ff]/u.test(signs)) return null;
  const parts = partsOf(signs);
  if (!parts) return null;
  const of = (state: State) =>
    parts.told.flatMap((part) => (part.state === state ? namesIn(part.things) : []));
  const isKnown = firstUnknown === things.length;
  // Only what is wanted may be anything: "bought a car" is no news of the list, and "add a call with mum" an order of its own.
  const isNew = (name: string) => things.indexOf(name) >= firstUnknown;
  if (
    !isKnown &&
    (text.search(NOT_HAD) >= 0 ||
      [...of('had'), ...of('struck')].some(isNew) ||
      parts.told.every(({ state }) => state === 'added'))
  )
    return null;
  const isParted = (isKnown || !things[1]) && !UNPARTED.test(signs) && text.search(WHO_WANTS) < 0;
  const isPlain = isParted && !APART.test(signs) && new Set(parts.told.map(({ state }) => state)).size < 2;
  return {
    ...{ had: of('had'), wanted: of('wanted'), struck: of('struck'), added: of('added') },
    ...{ isAll: false, isThose: parts.isThose, isPlain },
  };
}

/**
 * What stands behind "everything except", or before "the rest I have"; null where nobody tells that they have all of it: "done
 * with everything but the report". Whatever else is said of it doesn't matter: "bananas, they were all green".
 */
function allExcept(told: string): string | null {
  const rest = REST_HAD.exec(told);
  // "Got the milk, the rest is done, too"
  if (rest && told.slice(0, rest.index).search(HAD) < 0) return told.slice(0, rest.index);
  const { index = 0, 0: words = '', groups } = ALL_EXCEPT.exec(told) ?? {};
  if (!words) return null;
  const clause = /[^,;.!?]*$/.exec(told.slice(0, index))?.[0] ?? '';
  const way = `${clause} ${groups?.way ?? ''}`;
  const left = way.replace(HAD, ' ').replaceAll(HAS, ' ').replace(AT_SHOP, ' ').replace(BESIDE_SHOPPING, ' ');
  return /\p{L}/u.test(left) ? null : told.slice(index + words.length);
}

/** What of some unknown words only tells of which sort the thing beside them is: "little (yoghurts)", "(cheese) things". */
function sortIn(
  words: string,
  language: ChatLanguage,
  { isFirst, hasLast, hasNext }: Record<'isFirst' | 'hasLast' | 'hasNext', boolean>,
) {
  const all = words.split(/ +/);
  const none = { own: words, before: '', behind: '' };
  // "Bananas for work"
  if (FOR_WHOM.test(words)) return { ...none, own: isFirst ? words : '' };
  if (/^(?:fr|es|it|vi)/.test(language))
    return hasLast && OF_SORT_BEHIND.test(words) ? { ...none, own: '', behind: words } : none;
  if (language === 'en' && hasLast && OF_SORT.test(words)) return { ...none, own: '', behind: words };
  if (!hasNext) return none;
  const isOfNext = (word: string) => (language === 'en' ? !/s$/.test(word) : /^\p{Ll}+e[nmrs]?$/u.test(word));
  const sorts = [...all].reverse().findIndex((word) => !isOfNext(word));
  const start = sorts < 0 ? 0 : all.length - sorts;
  return { ...none, own: all.slice(0, start).join(' '), before: all.slice(start).join(' ') };
}

const FOR_WHOM = new RegExp(`^(?:${wordsFor('forWhom')})(?!\\p{L})`, 'iu');
/** "(Pommes) vertes", "(bouffe) à chat" */
const OF_SORT_BEHIND =
  /^(?:(?:de|à|a|di|da|para) +.+|d['’].+|\p{L}+(?:ée?s?|ad[oa]s?|at[oaie])|r[oô]tie?s?|doux|douce|frais|fra[iî]che|complet|nature|bio|entier|verte?s?|rouges?|blanc(?:he)?s?|noire?s?|verde[si]?|integral(?:es)?|entera|frescas?|fresc[oh][ie]?)$/iu;
const OF_SORT = /^(?:things?|thingies|stuff|bits?|ones?|sticks?|slices?|strings?)$/i;

/** What stands in a row where it is clear that things to buy are named: "a card", "onions tomatoes curd bread". */
export const rowIn = (text: string, language: ChatLanguage): string[] =>
  shoppingIn(`${WANTS} ${text}`, [], language)?.wanted ?? [];

/** What a text says is needed, whatever it is called. */
export const lackedIn = (text: string, language: ChatLanguage): string[] =>
  text.split(/[.;!?\n。；！？]+/).flatMap((sentence) => {
    const told = wantedIn(sentence, language);
    return told.length ? told : sentence.split(/,\s+/).flatMap((part) => wantedIn(part, language));
  });

function wantedIn(text: string, language: ChatLanguage): string[] {
  const { wanted = [], added = [] } = (isOfShoppingList(text) && shoppingIn(text, [], language)) || {};
  return [...wanted, ...added];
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
