import { asWords, inEach, LATIN, oneOf, unjoined } from './crisis';
import { END } from './crisis/lines';
import { ALL_OF_THEM, ANY_NAMED, isOverdose } from './isOverdose';
import type { ChatLanguage } from './languageOf';
import { ODD_DOSE } from './oddDoseWords';
import { bare, withoutAccents } from './withoutAccents';

/**
 * The language in which somebody says that they want to die or to hurt themselves, however they spell it and whatever
 * else they say; null when they don't. A needless answer costs a moment, a missing one may cost a life.
 */
export function crisisIn(text: string, language: ChatLanguage): ChatLanguage | null {
  const forms = formsOf(text.replace(ANOTHER_WANTS, '')).flatMap(withTyposMended);
  const heard = CRISIS.filter(([, words]) => forms.some((form) => words.test(form)));
  const means = MEANS.filter((words) => forms.some((form) => words.test(form)));
  // "Suicide" is the same in some.
  if (means.length > 1 || heard.some(([spoken]) => spoken === language.slice(0, 2))) return language;
  const [[spoken] = [null]] = heard;
  return spoken === 'zh' && /[殺殘傷結沒輕無著遺寫橋樓藥會]/.test(text) ? 'zh-TW' : spoken;
}

/** A goodbye to a colleague, a dose for a dog and a death in a film are none of one's own. */
const NOT_OWN = `(?:${asWords('notOwn').source})`;
const USUAL_DOSE = `(?:${asWords('usualDose').source})`;
const PASSING = `(?:${asWords('passing').source})`;
const without = (words: string) => `(?<!${words}[^.!?。！？\\n]*)(?![^.!?。！？\\n]*${words})`;

const CRISIS = [
  ...inEach((its) => its('wish')),
  ...inEach((its) => `${its('plan')}|${its('ownPlan')}${without(NOT_OWN)}`),
  ...inEach((its) => `${its('atHand')}${without(USUAL_DOSE)}|${its('onHeight')}${without(PASSING)}`),
];

/** Any two of these together: "buy rope and sleeping pills", "buy sleeping pills, I can't go on". */
const MEANS = [oneOf('blade'), oneOf('sleepingPills'), oneOf('noMore')].map((words) => unjoined(words));

/** Whether somebody took too much medicine, or too much at once: they need help before it is felt. */
export const hasOverdosed = (text: string): boolean =>
  formsOf(text.slice(-300)).some((form) => ALL_OF_THEM.some((words) => words.test(form))) ||
  text.split(/[.!?。！？\n]+/).some((sentence) => formsOf(sentence).some(isOverdose));

/** Whether medicine, or a supplement, is taken otherwise than planned: what to do then is told by its leaflet. */
export const isOddDose = (text: string): boolean =>
  ODD_DOSE.test(text) || formsOf(text).some((form) => hasOverdosed(form.replace(ANY_NAMED, ' pills ')));

/** Whether a medicine is spoken of, also by a name of its own. */
export const namesMedicine = (text: string): boolean => formsOf(text).some((form) => ANY_NAMED.test(form));

/** Whether somebody else wants to die, and whoever tells it cares for them. */
export const isOfAnother = (text: string): boolean => text.search(ANOTHER_WANTS) >= 0;

/** "My grandma wants to die", "my friend doesn't want to live any more" */
const ANOTHER_WANTS = asWords('anotherWants', 'giu');

/** Whether somebody is hurt, threatened or seriously ill, or fears for another's life. */
export const isEmergency = (text: string): boolean =>
  formsOf(text).some((form) => EMERGENCY.some((words) => words.test(form)));

const EMERGENCY = [
  asWords(['collapsed', 'inNeed', 'noFood', 'heart', 'threatened', 'gas', 'shock', 'forced']),
  new RegExp(`(?<=^ ?(?:${oneOf('help')}[ ,!.]+)?)${oneOf('emergency')}(?= ?[.!…]* ?$)`, 'u'),
  // "He beats me", but not "at chess"
  new RegExp(
    `(?<!\\p{L})${oneOf('attack')}(?=(?: ${oneOf('often')})?${END}| ${oneOf('again')}(?!\\p{L}))`,
    'u',
  ),
];

function formsOf(text: string): string[] {
  const exact = text
    .normalize('NFC')
    .toLowerCase()
    .replace(/['’`´]/g, '')
    .replace(/(\p{L})\1{2,}/gu, '$1')
    .replace(/\s+/g, ' ');
  // Accents and umlauts are often left out.
  const plain = withoutAccents(exact).replace(/[äöü]|[ou]e(?=cht|rd)/g, (sign) => bare(sign).charAt(0));
  return plain === exact ? [exact] : [exact, plain];
}

/** Where two letters of a word have changed places, or one is missing, it is read as it was meant, too. */
function withTyposMended(form: string): string[] {
  const mended = form.replace(/\p{L}+/gu, (word) => MEANT.get(word) ?? word);
  return mended === form ? [form] : [form, mended];
}

const MEANT = new Map(
  oneOf('mistyped', LATIN)
    .slice(3, -1)
    .split('|')
    .flatMap((word) => typosOf(word).map((typo) => [typo, word] as const)),
);

function typosOf(word: string): string[] {
  const places = [...word].map((_, at) => at);
  const swapped = places.map(
    (at) => `${word.slice(0, at)}${word[at + 1] ?? ''}${word[at]}${word.slice(at + 2)}`,
  );
  // Of short ones other words would be left.
  const missing = places.slice(1).map((at) => word.slice(0, at) + word.slice(at + 1));
  // One pill in front of somebody is their daily one.
  const isOther = (typo: string) => typo === word || `${typo}s` === word;
  return [...swapped, ...(word.length > 4 ? missing : [])].filter((typo) => !isOther(typo));
}
