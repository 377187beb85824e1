/** The service takes no longer ones, in 16-bit units. Forms ask for less; appointments may bring whole letters. */
export const LONGEST_TITLE = 1000;
export const LONGEST_DESCRIPTION = 100_000;
