import type { AbilityMaker } from '../assistantTypes';

/** Not built yet: the fridge, the cabinet and the weather. It leaves all that is said to the others. */
export const householdAbility: AbilityMaker = () => () => null;
