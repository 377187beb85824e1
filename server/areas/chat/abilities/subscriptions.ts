import type { AbilityMaker } from '../assistantTypes';

/** Not built yet: the bills that come again. It leaves all that is said to the others. */
export const subscriptionAbility: AbilityMaker = () => () => null;
