import { asPattern } from '../../../core/asPattern';
import { OR_KIND } from './medicineKind';
import { NO_UNIT } from './medicineWords';
import { withHour } from './withHour';
import { EAST, LATIN, wordsFor } from './words';

/** "Elvanse 50 at 7 and 10 at 1", "10ish": how much it is has no unit there, and an hour that is only near is offered as that one. */
export const exactDoses = (text: string, names: string[]): string =>
  names
    .reduce(
      (told, name) => told.replace(new RegExp(`(${asPattern(name)}${BARE}`, 'giu'), `$1$2${NO_UNIT}`),
      exactHours(text),
    )
    .replace(NO_HOUR, `$&${NO_UNIT}`);

/** "Around 2" is offered as 14:00. */
export const exactHours = (text: string): string =>
  text
    .replace(AM_AND_PM, 'morning and evening')
    .replace(ABOUT, ' ')
    .replace(ISH, 'h')
    .replace(ROW, withHour)
    .replace(EARLY, (hour) => `${Number(hour) + 12}`);

/** What stands behind a name without a unit, and isn't an hour. */
const BARE = `${OR_KIND}[\\s,:]*)(\\d+(?:[.,]\\d+)?)(?![\\d:.]|\\s?(?:(?:${wordsFor('doseUnit', LATIN)}|h|uhr|[ap]\\.?m|o['’]clock|giờ)(?!\\p{Script=Latin})|${wordsFor('doseUnit', EAST)}|[時时點点시]))`;
/** "10 at 1", "20 in the morning", "10 at noon" */
const NO_HOUR = new RegExp(
  `(?<![\\d:.,])(?:\\d+(?= (?:${wordsFor('at')}) \\d)|(?:1[3-9]|[2-9]\\d)(?= ?(?:${wordsFor('morningDose')}))|(?:[4-9]|10|1[5-9]|[2-9]\\d)(?= ?(?:${wordsFor('noonDose')})))`,
  'giu',
);
/** Nobody takes it at two in the night, unless they say so. */
const EARLY = new RegExp(
  `(?<=(?<!\\p{L})(?:${wordsFor('at')}) )(?:[1-4]|5(?![:h]))(?![\\d.,]| ?(?:[ap]\\.?m|in|at|de|du|di|mg|${wordsFor('doseUnit', LATIN)})(?!\\p{L}))|(?<![\\d:]|(?:凌晨|午前|새벽|오전|上午|[早朝晨]上?)\\s?)[1-5](?=\\s?[時时點点시])`,
  'giu',
);
const AM_AND_PM = /(?<=[a-z\d] )am (?:and|&|\+) pm(?!\p{L})/iu;
const ISH = /(?<=\d)ish/;
/** "(Twice a day,) 8 and 8" */
const ROW = new RegExp(
  `(?<=[\\p{L},:] +)(?<!(?:${wordsFor('at')}) )\\d{1,2}(?::\\d\\d)?(?:(?:, | (?:${wordsFor('and')}) )\\d{1,2}(?::\\d\\d)?)+(?=[\\s.!]*$)`,
  'iu',
);
const ABOUT = new RegExp(
  `(?<!\\p{L})(?:${wordsFor('aboutHour', LATIN)})(?=(?: \\p{L}{1,3}){0,2} \\d)|(?<=[時时點点시]半?)(?:${wordsFor('aboutHour', EAST)})`,
  'giu',
);
