import { ANY_MEDICINE, ONLY_PLACE } from '../../understanding/doseWords';
import { isPointing } from '../../understanding/medicineWords';
import { EAST, LATIN, wordsFor } from '../../understanding/words';
import { isIt } from '../tasks/meantTasks';
import { sortOf } from './isCalled';

/** "My pills" and "them" are whatever there is, and so is what somebody has "just taken", but "my iron pill" is that one. */
export const isAny = (name: string): boolean =>
  !name ||
  ONE_SIGN.test(name) ||
  NUMBERED.test(name) ||
  ONLY_PLACE.test(name) ||
  isPointing(name) ||
  isIt(name) ||
  (ANY_MEDICINE.test(name) && !sortOf(name)) ||
  ONLY_WHEN.test(name);

/** 「飲」 of 「飲みました」 */
const ONE_SIGN = /^.$/u;

/** "Pris le 2e": the second of the day, and no medicine of that name. */
const NUMBERED = /^\d+(?:er|ère|[eè](?:me)?|nd|rd|th|st|te[ns]?|[ao°.])?$/iu;

/** "(C’est) bon", "habs (jetzt genommen)", "(what have i) taken" */
const ONLY_WHEN = new RegExp(
  `^(?:(?:${['justNow', 'settled', 'aroundDone', 'swallowed'].map((name) => wordsFor(name as 'justNow', LATIN)).join('|')})(?:\\s+|$)|${wordsFor('justNow', EAST)})+$`,
  'iu',
);
