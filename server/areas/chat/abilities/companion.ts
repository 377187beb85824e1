import type { AbilityMaker } from '../assistantTypes';

/** Not built yet: what the assistant is to remember. It leaves all that is said to the others. */
export const memoryAbility: AbilityMaker = () => () => null;
