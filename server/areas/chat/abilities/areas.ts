import type { Service } from '../../../core/area';
import { memoryTalk } from './companion';
import { focusTalk } from './focusTimer';
import { goalTalk } from './goals';
import { greetingTalk } from './greetings';
import { habitTalk } from './habits';
import { dayLog } from './health/dayLog';
import { householdTalk } from './household';
import { billTalk } from './subscriptions';

/**
 * What each area hears of its own wishes, offers in passing, tells, and takes back; the most particular first. Each stands
 * by its name as the `area` on what it asks and does.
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
});

export type Areas = ReturnType<typeof areasOf>;
