import { NUMBERS } from './amountWords';
import { isCommonWord } from './commonWords';
import { namesMedicine } from './crisisIn';
import { ANY_MEDICINE } from './doseWords';
import type { ChatLanguage } from './languageOf';
import { readNames } from './meaningOf';
import { hearMedicine } from './medicineWords';
import { PAUSES } from './wishWords';
import { asWord } from './words';

/** What they call their medicines; one of several may only be known where it stands by itself. */
export function medicinesIn(text: string, language: ChatLanguage): string[] {
  const clauses = clausesOf(text).map(({ start, end }) => text.slice(start, end));
  // 「Ritalin20mgを」 is the name and its amount.
  const read = (words: string) =>
    readNames('dose.plan', words, language)
      .names.map((name) => name.replace(AMOUNT_BEHIND, ''))
      .filter(isName);
  const whole = read(text);
  const named = clauses.flatMap((clause) => {
    const { words, left } = hearMedicine(clause, language);
    const isDose = !!(words.times || words.dosage);
    const isOwn = (name: string) =>
      left.includes(name) && (isDose || !whole[0]) && !isCommonWord(name.toLowerCase());
    const known = (clause.match(/[\p{Script=Latin}-]{4,}/gu) ?? []).filter(
      (word) => isName(word) && namesMedicine(word),
    );
    return whole.find((name) => clause.includes(name)) ?? known[0] ?? read(clause).find(isOwn) ?? [];
  });
  return named.length ? named : (THE_PILL.exec(text) ?? []).slice(0, 1);
}

/** It is one of its own, and has no other name. */
const THE_PILL = /(?<!\p{L})(?:pill|pille|pilule|píldora|pillola)(?!\p{L})/iu;

const isName = (name: string): boolean =>
  !isCommonWord(name.toLowerCase()) &&
  !NUMBERS.has(name.toLowerCase()) &&
  /\p{L}{2}/u.test([DOSE_UNIT, AROUND, ...ONE_MORE].reduce((rest, words) => rest.replace(words, ''), name));
const AMOUNT_BEHIND = /\d+(?:[.,]\d+)? ?(?:m?[gl]|[µμm]c?g)$/i;
const DOSE_UNIT = asWord('doseUnit');
const AROUND = new RegExp(`${ANY_MEDICINE.source}|${asWord('aroundMedicine').source}`, 'giu');
const ONE_MORE = [asWord('adds'), asWord('again')];

/** What stands between two pauses. */
export function clausesOf(text: string) {
  let start = 0;
  return [...text.matchAll(PAUSES), { index: text.length, 0: '' }].flatMap(({ index, 0: pause }) => {
    const clause = { start, end: index };
    start = index + pause.length;
    return /[\p{L}\p{N}]/u.test(text.slice(clause.start, index)) ? clause : [];
  });
}
