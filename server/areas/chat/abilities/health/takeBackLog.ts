import type { Dose } from '../../../../../src/domain/health/medication';
import type { Service } from '../../../../core/area';
import { cupStore } from '../../../health/cupStore';
import { doseStore } from '../../../health/doseStore';
import { mealStore } from '../../../health/mealStore';
import { HOUSEHOLD_TEXTS } from '../../answers/householdTexts';
import type { Ability, ToolUse } from '../../assistantTypes';
import { takenBack } from '../areaMemory';

const AREA = 'health';
const SAVE: ToolUse = { name: 'editHealthLog', kind: 'write', ms: 300 };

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
  return (said) =>
    takenBack<LogUndo>(AREA, said, SAVE, ({ cup, meal, doses = [] }) => {
      if (cup) cups.pourAway(said.userId, cup);
      if (meal) meals.removeMeal(said.userId, meal);
      for (const dose of doses) taken.takeBack(said.userId, dose);
      return HOUSEHOLD_TEXTS[said.language].undone;
    });
}
