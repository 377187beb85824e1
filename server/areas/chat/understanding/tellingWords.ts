import { anyOf, asWord, wordsFor } from './words';

/** "The train leaves", "my shift ended". */
export const FINITE_VERB = asWord('finiteVerb');

export const TO_TELL = wordsFor('toTell');
export const THAT = wordsFor('toldThat');

/** Where somebody wants to be reminded, it may be of what is there already. */
export const REMINDER = anyOf('reminder');

/** "No need to remind me" is nothing to do. */
export const NO_REMINDER = anyOf('noReminder');

/** Who has done enough for today takes nothing off, and who goes after all wants it to stay: "al final sí voy". */
export const STILL_GOING = asWord('stillGoing');

/** What somebody tells or asks holds one of these. */
export const TELLING = new RegExp(`[?？]|${asWord('telling').source}`, 'iu');

/** What somebody has done, whoever it was and whatever it is called. */
export const OVER = asWord('over');

/** A death, a loss, or what was failed: nobody wants to hear "well done" then, nor that it is on no list. */
export const LOSS = asWord('loss');
