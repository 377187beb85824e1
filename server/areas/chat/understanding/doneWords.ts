import { asWord, EAST, LATIN, wordsFor } from './words';

/** What somebody has done, by the form of the verb alone; "read" is no such form. */
const DONE = `(?:${wordsFor('doneVerb', LATIN)})(?!\\p{L})`;

const BEFORE_DONE = `(?:(?:${wordsFor('beforeDone')})[\\s,]+)*`;

/** "Got moved to 4" tells a new time. */
const NO_MOVE = `(?!.*(?<!\\p{L})(?:${wordsFor('movedNow')})(?!\\p{L}))`;

const NOT = '(?:not|nicht|pas|no|non|không phải|chưa)(?!\\p{L})';

/** "Saved 200", "3 Bücher gelesen", "cheese bought, not bread", 「3冊読んだ」 */
const TOLD = [
  `^${NO_MOVE}${BEFORE_DONE}(?<!\\p{L})${DONE}(?! (?:and|it|them|him|her|und|et|y|e|và)(?!\\p{L}))[^,]*$`,
  `^[^,]*(?<!\\p{L})${DONE}[\\s.!]*$`,
  `(?<!\\p{L})${DONE}[^,]*[,\\s]+(?:but |aber |mais |pero |ma |nhưng )?${NOT}`,
  `^${NOT}[^,]*,.*(?<!\\p{L})${DONE}`,
  '^read (?:\\d+|one|two|three|four|five|six|ten)$',
  wordsFor('doneVerb', EAST),
].join('|');

/** What was done may be only a part of it then: "100 überwiesen", 「交了一半」, but not "done 5 minutes ago". */
export const PARTLY = new RegExp(
  `^(?=.*(?:${TOLD})).*(?:(?<![\\d:.])\\d+(?![\\d:.]*\\d| ?(?:min|h(?!\\p{L})|hour|sec|stunde|uhr|heure|hora|or[ae]|am|pm|phút|giờ|分|時|时|小|点|點|분|시))|(?<!\\p{L})(?:half|hälfte|halb|moitié|mitad|metà|(?:một )?nửa|partly|teilweise)(?!\\p{L})|一半|半分|절반|반만)`,
  'iu',
);

/** "Ho messo un secchio", "I've called" */
export const I_DID = new RegExp(`^\\s*(?:${wordsFor('beforeDone', LATIN)})\\s+${DONE}`, 'iu');

const NO = 'no+|nope|nah|nein|nee?|non|nan|không';
/** "No, (I didn't read)" */
export const NO_FIRST = new RegExp(`^(?:${NO})\\s*,\\s*`, 'iu');

/** "No, I bought milk", "no dicevo che li ho comprati": that is no "no" to what was done, as "no he comprado" is. */
export const NO_I_DID = new RegExp(
  `^(?:${NO})(?:\\s*,\\s*|\\s+(?=(?:${wordsFor('iOrWe', LATIN)})(?!\\p{L})))(?=[^,]*(?:${asWord('came').source}|(?<!\\p{L})${DONE}))`,
  'iu',
);
