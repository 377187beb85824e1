/** Not built yet: it hears nothing as said to the pages and greetings. */
export const hearGoalsCommand = (): null => null;
