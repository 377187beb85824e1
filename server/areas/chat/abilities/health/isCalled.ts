import { ANY_MEDICINE, ONLY_PLACE } from '../../understanding/doseWords';
import { isPointing } from '../../understanding/medicineWords';
import { anyOf, EAST, LATIN, wordsFor } from '../../understanding/words';
import { isNamed } from '../tasks/matchTasks';
import { isIt } from '../tasks/meantTasks';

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

/**
 * Which of all medicines a name tells: the "iron" of "iron pill this morning", and of "Eisentablette" the "Eisen". Empty where
 * it says no more than that it is one, and how it looks or when it is taken.
 */
export const sortOf = (name: string): string =>
  name.replace(GENERAL, ' ').replace(LITTLE, ' ').replace(/\s+/g, ' ').trim();

/** Whether a medicine is for what somebody calls it by: ramipril is the "blood pressure pill", and vitamin D is none. */
export const isFor = (name: string, title: string): boolean =>
  AGAINST.some(([what, remedy]) => what.test(name) && (what.test(title) || remedy.test(title)));

/** Nothing is learnt with these words, so they stand apart from those in `words`. */
const AGAINST_GERMS: [RegExp, RegExp] = [
  /antibi[oó]ti\p{L}*|kháng sinh|抗生|抗菌薬|항생제/iu,
  /amox|(?:[ck]|x[iy])ill?in|m[iy][ck]in|c[iy][ck]lin|flox[aá]cin|(?<!\p{L})[ck][eé](?:f|ph)|metronida[sz]ol|nitrofuranto|trimet[ho]*prim|fosfom|augmentin|シリン|マイシン|サイクリン|フロキサシン|セフ|실린|마이신|사이클린|플록사신|세파|西林|[霉黴]素|沙星|[头頭]孢|[环環]素/iu,
];

const AGAINST = (
  [
    ['forPressure', 'heartRemedy'],
    ['forHeart', 'heartRemedy'],
    ['forThyroid', 'thyroidRemedy'],
    ['forCholesterol', 'cholesterolRemedy'],
    ['forAttention', 'attentionRemedy'],
    ['forAllergy', 'allergyRemedy'],
  ] as const
)
  .map((names) => names.map(anyOf) as [RegExp, RegExp])
  .concat([AGAINST_GERMS]);

const SAID_OF_ALL = [
  'morningDose',
  'noonDose',
  'eveningDose',
  'nightDose',
  'eachDay',
  'pointing',
  'justNow',
  'usualOne',
] as const;
const inWords = (words: typeof LATIN): string =>
  SAID_OF_ALL.map((name) => wordsFor(name, words))
    .filter(Boolean)
    .join('|');

/** Many leave out the accent of "médocs". */
const MEDICINES = new RegExp(`${ANY_MEDICINE.source}|(?<!\\p{L})(?:medocs?|medicaments?)(?!\\p{L})`, 'iu');
const GENERAL = new RegExp(
  `${MEDICINES.source}|(?<=\\p{L}{3})(?:tablette|pille|kapsel)n?(?!\\p{L})|(?<!\\p{L})(?:${inWords(LATIN)})(?!\\p{L})|${inWords(EAST)}`,
  'giu',
);

/** What joins the words of a name, and the hour: "cachet de 8h", 「血圧の薬を」. */
const LITTLE =
  /(?<!\p{L})(?:\p{Script=Latin}|\d[\d:.]*\p{L}{0,3}|d(?:e|el|es|u|i|ella|elle|ei|al)|l[aeo]s?|gli|all[ae]?|au|of|for|für|pour|para|per|cho|at|in|on|and|all|u[mn]|am|vom|von|zum)(?!\p{L})|[のをはがもおと的了吃食服喝啲]|(?<=^|\s)알|[을를은는이가](?=\s|$)/giu;

/** "My pills" and "them" are whatever there is, and so is what somebody has "just taken", but "my iron pill" is that one. */
export const isAny = (name: string): boolean =>
  // "Quella delle (8)"
  !name.replace(LITTLE, '').trim() ||
  ONE_SIGN.test(name) ||
  NUMBERED.test(name) ||
  ONLY_PLACE.test(name) ||
  isPointing(name) ||
  isIt(name) ||
  (MEDICINES.test(name) && !sortOf(name)) ||
  ONLY_WHEN.test(name);

/** 「飲」 of 「飲みました」, "hm" */
const ONE_SIGN = /^(?:.|\p{Script=Latin}{2})$/u;

/** "Pris le 2e": the second of the day, and no medicine of that name. */
const NUMBERED = /^\d+(?:er|ère|[eè](?:me)?|nd|rd|th|st|te[ns]?|[ao°.])?$/iu;

/** "(C’est) bon", "habs (jetzt genommen)", "(what have i) taken" */
const ONLY_WHEN = new RegExp(
  `^(?:(?:${['justNow', 'settled', 'aroundDone', 'swallowed'].map((name) => wordsFor(name as 'justNow', LATIN)).join('|')})(?:\\s+|$)|${wordsFor('justNow', EAST)})+$`,
  'iu',
);
