import { asWord, EAST, LATIN, wordsFor } from './words';

/** "By Friday" */
export const DUE = asWord('due');

const UNTIL_HOUR = [
  `(?:(?:${wordsFor('onlyOnDay')}) )?(?:${wordsFor('upTo')}) ?(?:\\d{1,2}(?:[:.h]\\d\\d)?(?: ?(?:h|uhr|giờ|[ap]m))?|${wordsFor('noon')})`,
  '\\d{1,2}(?:時半?|:\\d\\d)まで(?:に(?:して|変更))?',
  '\\d{1,2}(?:시|:\\d\\d)(?: ?반)?까지(?:로 ?(?:해 ?줘|바꿔 ?줘))?',
  '到\\d{1,2}(?:[点點]半?|:\\d\\d)',
].join('|');

/** "The workshop runs until 3pm", "dinner ends at 10": when it begins stays as it is. */
export const ENDS = new RegExp(
  `(?<!\\p{L})(?:${wordsFor('ends', LATIN)})(?!\\p{L}{3})|${wordsFor('ends', EAST)}|^(?:${UNTIL_HOUR})[.!。]?$`,
  'iu',
);

/** It goes for all that are to come. */
export const FROM_NOW_ON = asWord('fromNowOn');

/** An hour by which something has to be done. */
export const DONE_BY = new RegExp(
  `(?<!\\p{L})(?:${wordsFor('doneBy')}) ?\\d{1,2}(?![\\d.]*\\d)|${asWord('doneByHour').source}`,
  'iu',
);

/** It waits for a number that isn't known as an hour yet: "to 9". */
export const TO_HOUR = new RegExp(`(?:^|\\s)(?:${wordsFor('toHour')}) \\d{1,2}$`, 'iu');

/** A number that may be an hour, and counts nobody. */
export const HOUR = new RegExp(
  `(?<![\\p{L}\\d:.,])(\\d|1\\d|2[0-4])(?![\\d:.,]*\\d| ?(?:${asWord('noHour').source}))(?: o['’]clock)?`,
  'giu',
);

/** "… so I have to be up by 5, can you wake me" */
export const WAKE_ME = asWord('wakeMe');
