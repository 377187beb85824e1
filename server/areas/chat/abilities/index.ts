import type { AbilityMaker } from '../assistantTypes';
import { smallTalk } from './smallTalk';

/** What the assistant can do, in the order in which it is tried. Each area adds its own here. */
export const abilities: AbilityMaker[] = [() => smallTalk];
