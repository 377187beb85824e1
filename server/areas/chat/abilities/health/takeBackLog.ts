import type { Dose } from '../../../../../src/domain/health/medication';
import type { Service } from '../../../../core/area';
import { cupStore } from '../../../health/cupStore';
import { doseStore } from '../../../health/doseStore';
import { mealStore } from '../../../health/mealStore';
import { HOUSEHOLD_TEXTS } from '../../answers/householdTexts';
import type { Ability } from '../../assistantTypes';
import { toTakeBack } from '../areaMemory';

const AREA = 'health';

/** What was entered into the day's log. */
interface LogUndo {
  cup?: number;
  meal?: number;
  doses?: Dose[];
}

export const undoBy = (undo: LogUndo) => ({ undo: { area: AREA, ...undo } });

/** Takes what somebody drank, ate or took out of the day's log again. */
export function takeBackLog({ db }: Service): Ability {
  const cups = cupStore(db);
  const meals = mealStore(db);
  const taken = doseStore(db);
  return (said) => {
    const done = toTakeBack<LogUndo>(AREA, said);
    if (!done) return null;
    const { cup, meal, doses = [] } = done.way;
    if (cup) cups.pourAway(said.userId, cup);
    if (meal) meals.removeMeal(said.userId, meal);
    for (const dose of doses) taken.takeBack(said.userId, dose);
    return {
      text: HOUSEHOLD_TEXTS[said.language].undone,
      metadata: { undoneMessageId: done.id },
      tools: [{ name: 'editHealthLog', kind: 'write', ms: 300 }],
    };
  };
}
