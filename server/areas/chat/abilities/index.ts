import type { AbilityMaker } from '../assistantTypes';
import { sceneAbility } from '../scenes';
import { focusAbility } from './focusTimer';
import { habitAbility } from './habits';
import { brainstorm, praise } from './occasions';
import { planAbility } from './planning';
import { severalWishes } from './severalWishes';
import { crisis, smallTalk } from './smallTalk';
import { taskAbility } from './tasks';
import { reportedTask } from './tasks/reportedTask';

/** What the assistant can do, in the order in which it is tried. */
export const abilities: AbilityMaker[] = [
  sceneAbility,
  () => crisis,
  () => praise,
  planAbility,
  (service) =>
    severalWishes(
      reportedTask(service),
      // Each area's own wishes, the most particular first; what they hear stands in `understanding/areaCommands`.
      focusAbility(service),
      habitAbility(service),
      taskAbility(service),
    ),
  () => brainstorm,
  () => smallTalk,
];
