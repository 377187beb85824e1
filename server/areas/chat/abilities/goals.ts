import type { AbilityMaker } from '../assistantTypes';

/** Not built yet: pages, and how the assistant greets the user. It leaves all that is said to the others. */
export const goalsAbility: AbilityMaker = () => () => null;
