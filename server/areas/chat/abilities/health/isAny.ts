import { ANY_MEDICINE } from '../../understanding/doseWords';
import { isPointing } from '../../understanding/medicineWords';
import { isIt } from '../tasks/meantTasks';

/** "My pills" and "them" are whatever there is. */
export const isAny = (name: string): boolean =>
  !name || isPointing(name) || isIt(name) || ANY_MEDICINE.test(name);
