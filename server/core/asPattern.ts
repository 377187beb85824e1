/** The source of a pattern that finds words as they stand, however many blanks are between them. */
export const asPattern = (words: string): string =>
  words.replace(/[.*+?^${}()|[\]\\]/g, '\\$&').replace(/\s+/g, '\\s+');
