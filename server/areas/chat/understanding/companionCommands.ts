/** Not built yet: it hears nothing as said to the companion's memory. */
export const hearMemoryCommand = (): null => null;
