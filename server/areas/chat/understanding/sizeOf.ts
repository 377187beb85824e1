/** In words; without blanks two or three signs are one. */
export const sizeOf = (text: string): number =>
  text.split(/\s+/).reduce((sum, word) => sum + (/\p{Script=Latin}/u.test(word) ? 1 : word.length / 2.5), 0);
