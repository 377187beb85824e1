import type { AbilityMaker } from '../assistantTypes';

/** Not built yet: meals and medicines, in conversations that were begun for them. It leaves all that is said to the others. */
export const captureAbility: AbilityMaker = () => () => null;
