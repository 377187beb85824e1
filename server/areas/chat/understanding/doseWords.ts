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

/** Nothing else is measured so finely: 500 g are of flour. */
export const IN_MILLIGRAMS =
  /\d ?(?:(?:mg|mcg|[µμ]g|i\.?[eu]\.?|einheiten|unidades|unités)(?![a-z])|[単单單]位|đơn vị|단위)/i;
