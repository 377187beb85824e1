import { isCommonWord } from './commonWords';
import { CORRECTING } from './correctionWords';
import { isKind } from './medicineKind';
import { plainWords } from './plainWords';
import { asWord } from './words';

/** Whether a name or a deed is among the words: none is in "the other one is more like 1:30". */
export const hasOwnWords = (text: string): boolean =>
  !!PLACES.reduce((words, place) => words.replace(place, ' '), plainWords(text))
    .replace(CORRECTING, ' ')
    .replace(/\d\s?\p{L}{1,3}(?!\p{L})/gu, ' ')
    .replace(POINTING, ' ')
    .replace(AGAIN, ' ')
    .replace(WITH_FOOD, ' ')
    .match(/\p{L}{2,}/gu)
    ?.some((word) => !isCommonWord(word.toLowerCase()) && !isKind(word));
const POINTING = new RegExp(asWord('pointing').source, 'giu');
const WITH_FOOD = new RegExp(asWord('withFood').source, 'giu');
const AGAIN = new RegExp(asWord('again').source, 'giu');

/** Which of several is meant: "the second one". */
export const PLACES = (['first', 'second', 'third', 'fourth'] as const).map(
  (place) => new RegExp(`(?!\\d+(?!\\p{L}))(?:${asWord(place).source})`, 'iu'),
);
