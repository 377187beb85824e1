import type { Service } from '../../../core/area';
import { memoryTalk } from './companion';
import { focusTalk } from './focusTimer';
import { goalTalk } from './goals';
import { greetingTalk } from './greetings';
import { habitTalk } from './habits';
import { dayLog } from './health/dayLog';
import { householdTalk } from './household';
import { ritualTalk } from './rituals';
import { billTalk } from './subscriptions';

/**
 * What each area hears of its own wishes, tells, and takes back. Each stands by its name as the `area` on
 * what it asks and does. A new one, of which the habits are a model, brings
 * - its meanings in `understanding/examples`, with what it does then in its `wishes`;
 * - what is plainly ordered: its `hear` gets a line in `builtIn/meant.ts`, and the words that it hears stand in `areaCommands.ts`. What
 *   has a word of its own, such as a habit, needs no more for it than that word in `orderWords.ts`;
 * - `answers/<area>Texts.ts`, in all languages;
 * - `abilities/<area>.ts`, with its name here.
 *
 * What a record is called comes from the words by `titleOf`. Where one of a few things may be meant, each is a button with its
 * deed (`deeds.ts`); only a missing value, such as a price, is asked for in words and heard by `askedBy`. `move` gives what was
 * just done another time, after "no, at 9" (`builtIn/lately.ts`). Its `undo` takes
 * back what it did, by the `undo` that it left on its answer (`areaMemory.ts`). What can be undone can be corrected and
 * added to as well, without a word of the area's own.
 */
export const areasOf = (service: Service) => ({
  focus: focusTalk(service),
  memory: memoryTalk(service),
  household: householdTalk(service),
  bills: billTalk(service),
  health: dayLog(service),
  goals: goalTalk(service),
  greetings: greetingTalk(service),
  habits: habitTalk(service),
  rituals: ritualTalk(service),
});

export type Areas = ReturnType<typeof areasOf>;
