import type { AbilityMaker } from '../assistantTypes';
import { sceneAbility } from '../scenes';
import { focusAbility } from './focusTimer';
import { habitAbility } from './habits';
import { brainstorm, praise } from './occasions';
import { planAbility } from './planning';
import { severalWishes } from './severalWishes';
import { crisis, smallTalk } from './smallTalk';
import { taskAbility } from './tasks';

/** What the assistant can do, in the order in which it is tried. Each area adds its own here. */
export const abilities: AbilityMaker[] = [
  sceneAbility,
  () => crisis,
  () => praise,
  planAbility,
  (service) => severalWishes(focusAbility(service), habitAbility(service), taskAbility(service)),
  () => brainstorm,
  () => smallTalk,
];
