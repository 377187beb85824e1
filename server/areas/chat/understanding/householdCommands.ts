/** Not built yet: it hears nothing as said to the fridge, the cabinet or the weather. */
export const hearHouseholdCommand = (): null => null;
