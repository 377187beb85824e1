import type { ChatLanguage } from './languageOf';
import { chanceOf } from './meaningOf';

/**
 * How much the examples have to speak for a meaning. There are these three, so that whoever reads one knows all of them;
 * what is weighed against another meaning compares their `chanceOf`.
 */
type Judge = (text: string, language: ChatLanguage, meanings: RegExp, when?: 'after') => boolean;

const over =
  (least: number): Judge =>
  (...sentence) =>
    chanceOf(...sentence) > least;

/** It can't be ruled out; something else has to speak for it, too, such as a name that is known. */
export const isPossible = over(0.1);
/** It is likelier than all others together, which is enough to read a sentence so, or to ask. */
export const isLikely = over(0.5);
/** It is acted on or answered, although another way to hear it was at hand. */
export const isSure = over(0.8);

/** What is to be done or bought. */
export const NEW_TO_DO = /^(?:task\.add|food\.out)/;
