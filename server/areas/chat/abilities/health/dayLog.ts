import type { Service } from '../../../../core/area';
import { cupStore } from '../../../health/cupStore';
import { cycleStore } from '../../../health/cycleEndpoints';
import { doseStore } from '../../../health/doseStore';
import { mealStore } from '../../../health/mealStore';
import type { Ability, Said } from '../../assistantTypes';
import { meaningsOf } from '../../understanding/meaningOf';
import { isForList } from '../../understanding/saidInPassing';
import { hearTaskCommand, isReminder } from '../../understanding/taskCommands';
import { takenBack } from '../areaMemory';
import { AREA, healthOffers, type LogUndo } from '../inPassing/healthOffers';

/** Notes the water that somebody wants noted, and takes what was noted out of the day's log again. */
export function dayLog(service: Service): Ability {
  const { db } = service;
  const cups = cupStore(db);
  const meals = mealStore(db);
  const taken = doseStore(db);
  const cycles = cycleStore(db);
  const offers = healthOffers(service);
  return (said) => {
    const undone = takenBack<LogUndo>(AREA, said, ({ cup, meal, doses = [], periodDay }) => {
      if (cup) cups.pourAway(said.userId, cup);
      if (meal) meals.removeMeal(said.userId, meal);
      for (const dose of doses) taken.takeBack(said.userId, dose);
      if (periodDay) cycles.markPeriod(said.userId, periodDay, false);
      return true;
    });
    const water = undone || !isToNote(said) ? null : offers['water.drink'](said);
    return water && 'accept' in water ? water.accept(said.now) : undone;
  };
}

/** "Note 3 glasses of water", but "remind me to drink water" and "water on my list" are things to do. */
const isToNote = ({ text, language }: Said): boolean =>
  hearTaskCommand(text, language)?.command === 'add' &&
  !isReminder(text) &&
  !isForList(text) &&
  meaningsOf(text, language)[0] === 'water.drink';
