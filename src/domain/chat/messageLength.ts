/** The service takes no longer message, in 16-bit units. */
export const LONGEST_MESSAGE = 100_000;

/** Blanks around it aren't sent. */
export const isTooLongToSend = (text: string): boolean =>
  text.length > LONGEST_MESSAGE && text.trim().length > LONGEST_MESSAGE;
