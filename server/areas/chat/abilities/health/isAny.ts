import { ANY_MEDICINE } from '../../understanding/doseWords';
import { isPointing } from '../../understanding/medicineWords';
import { EAST, LATIN, wordsFor } from '../../understanding/words';
import { isIt } from '../tasks/meantTasks';

/** "My pills" and "them" are whatever there is, and so is what somebody has "just taken". */
export const isAny = (name: string): boolean =>
  !name || isPointing(name) || isIt(name) || ANY_MEDICINE.test(name) || ONLY_WHEN.test(name);

/** "(C’est) bon", "habs (jetzt genommen)" */
const ONLY_WHEN = new RegExp(
  `^(?:(?:${['justNow', 'settled', 'aroundDone'].map((name) => wordsFor(name as 'justNow', LATIN)).join('|')})(?:\\s+|$)|${wordsFor('justNow', EAST)})+$`,
  'iu',
);
