import type { AbilityMaker } from '../assistantTypes';
import { sceneAbility } from '../scenes';
import { memoryAbility } from './companion';
import { focusAbility } from './focusTimer';
import { goalsAbility } from './goals';
import { habitAbility } from './habits';
import { captureAbility } from './health';
import { householdAbility } from './household';
import { brainstorm, praise } from './occasions';
import { planAbility } from './planning';
import { severalWishes } from './severalWishes';
import { crisis, smallTalk } from './smallTalk';
import { subscriptionAbility } from './subscriptions';
import { taskAbility } from './tasks';
import { reportedTask } from './tasks/reportedTask';

/** What the assistant can do, in the order in which it is tried. */
export const abilities: AbilityMaker[] = [
  sceneAbility,
  () => crisis,
  captureAbility,
  () => praise,
  planAbility,
  (service) =>
    severalWishes(
      reportedTask(service),
      // Each area's own wishes, the most particular first; what they hear stands in `understanding/areaCommands`.
      focusAbility(service),
      memoryAbility(service),
      householdAbility(service),
      subscriptionAbility(service),
      goalsAbility(service),
      habitAbility(service),
      taskAbility(service),
    ),
  () => brainstorm,
  () => smallTalk,
];
