import { REMINDER } from './tellingWords';
import { anyOf, asWord, EAST, LATIN, wordsFor } from './words';

/** Stand for the words of each of `MED_SLOTS`. */
export const SLOT_SIGNS = '\ue100\ue101\ue102\ue103';

/** Where no other size is told. */
export const GLASS_ML = 250;

export const WATER_UNITS: [RegExp, number][] = [
  [anyOf('twoAndAHalfLitres'), 2500],
  [anyOf('oneAndAHalfLitres'), 1500],
  [/(?<!\p{L})cl(?!\p{L})/iu, 10],
  [/(?<!\p{L})(?:pints?|pintes?|pintas?)(?!\p{L})/iu, 568],
  [
    /(?<!\p{L})(?:ml|cc|millil\p{L}+)(?!\p{Script=Latin})|毫升|ミリ|[미밀]리|(?<=(?<!\d)\d{3})(?=$|[.,!?\s]*$)/iu,
    1,
  ],
  [
    new RegExp(
      `(?<!\\p{L})(?:lit|${wordsFor('litre', LATIN)})(?!\\p{Script=Latin}|['’])|${wordsFor('litre', EAST)}`,
      'iu',
    ),
    1000,
  ],
  [anyOf('bottle'), 500],
  [anyOf('glass'), GLASS_ML],
];

const PLACES = ['first', 'second', 'third', 'fourth'] as const;

/** "Second", said alone of a dose, and "my second (pill)": a number may be an hour, and "a second ago" is another one. */
export const ONLY_PLACE = new RegExp(`^(?!\\d)(?:${PLACES.map((name) => wordsFor(name)).join('|')})$`, 'iu');
const ITS_PLACE = PLACES.map(
  (name) =>
    new RegExp(
      `(?<!\\p{L})(?:the|my|di?e|der|den|meine?n?|la|le|el|il|mi|ma|mon|mi[ao])\\s+(?!\\d)(?:${wordsFor(name, LATIN)})(?!\\p{L})`,
      'iu',
    ),
);
/** Which dose of a day is meant, from 0 on, or -1. */
export const placeIn = (text: string): number => ITS_PLACE.findIndex((one) => one.test(text));

export const ANY_MEDICINE = asWord('anyMedicine');

/** The same within a longer word, as a reminder may be called: "Schilddrüsentablette". */
export const MEDICINE_TITLE = new RegExp(
  `${ANY_MEDICINE.source}|(?:${wordsFor('remedy', LATIN)})(?!\\p{L})|${wordsFor('remedy', EAST)}`,
  'iu',
);

/** What was not taken stands behind these words, or before them: "everything but the ibuprofen". */
export const ALL_BUT = new RegExp(
  `(?:(?<!\\p{L}|(?:nothing|anything|nichts|rien|nada|niente) )(?:${wordsFor('allExcept')})(?!\\p{L})|除了)(.+)|^(.+?)(?:以外|\\s*(?:빼고|말고|제외하고))`,
  'iu',
);

/**
 * Every second of these days, or a part of them, is left out: "except every other Sunday", "but Sunday evening"; or a
 * number may be an hour or another amount: "5 mg at 8 and 10 before bed", but not "8 in the morning and 8 in the evening".
 */
export const NO_PLAN = new RegExp(
  `(?<![\\d:.])(\\d+)(?::\\d\\d)?(?!\\d)\\D*?(?:[,、;/&+]|(?<!\\p{L})(?:${wordsFor('and')}|plus|then|dann|puis))\\s*(?!\\1(?!\\d))\\d+\\s*[${SLOT_SIGNS}]|(?<!\\p{L})(?:${wordsFor('reserveException', LATIN)})(?:\\s+\\p{L}+)*\\s+(?:(?:other|second|zweiten|alternos?|sur deux)(?!\\p{L})|[${SLOT_SIGNS}])`,
  'iu',
);

/** "The doctor told me to halve my pills" */
export const OTHER_DOSE = new RegExp(
  `^(?!.*(?:${REMINDER.source}))${[
    asWord('doctorSaid').source,
    `${ANY_MEDICINE.source}|${asWord('doseSize').source}`,
    asWord('moreOrLess').source,
  ]
    .map((words) => `(?=.*(?:${words}))`)
    .join('')}`,
  'iu',
);

/** "The morning one, but not the one at noon", "took it now. the kids are fine", but not within "vit. D" */
export const NEXT_DOSE = new RegExp(
  `[,，、;。]|(?<!(?<!\\p{L})(?:vit|tab|tbl|caps?|comp|dr))[.!]\\s+(?=\\p{L})|${asWord('nextDose').source}`,
  'iu',
);
