import { AMOUNTS } from './medicineWords';

/**
 * "20 mg in the morning and 10 at 1", "50 mg before bed, around 10": the doses as a plan has them. Whoever tells them so is asked
 * about each amount and hour before anything is entered.
 */
export function roughDoses(text: string): string {
  const [first = ''] = text.match(AMOUNTS) ?? [];
  const unit = first.replace(/^[\d.,/½\s]+/, '');
  const exact = NEARLY.reduce((told, [near, at]) => told.replace(near, at), text);
  return /^\d/.test(first) ? exact.replace(BARE_AMOUNT, `$& ${unit}`) : exact;
}

/** What stands before a clock that is only near, and what leads to an exact one. */
const NEARLY: [RegExp, string][] = [
  [/(?<!\p{L})(?:(?:at|by|around|about|like) )*(\d{1,2}(?::\d\d)?)ish(?!\p{L})/giu, 'at $1'],
  [
    /(?<!\p{L})(?:at )?(?:around|about|roughly|like)(?: at)? (?=\d{1,2}(?![\d.,]| ?(?:m|µ|mc)?g(?!\p{L})))/giu,
    'at ',
  ],
  [/(?<!\p{L})(?:(?:so|etwa|ungefähr|circa|ca\.) (?:um|gegen)|gegen) (?=\d)/giu, 'um '],
  [/(?<!\p{L})(?:como|más o menos|mas o menos|hacia|sobre|tipo)(?: a)? (?=las? \d)/giu, 'a '],
  [/(?<!\p{L})(?:vers|environ à|autour de) (?=\d)/giu, 'à '],
  [/(?<!\p{L})(?:verso|circa alle|intorno alle)(?: le)? (?=\d)/giu, 'alle '],
  [/(?<!\p{L})(?:khoảng|tầm)(?: lúc)? (?=\d{1,2}(?:[:h]| giờ))/giu, 'lúc '],
  [/(?<=\d(?:時|点|點|时|시)半?)(?:ごろ|頃|くらい|ぐらい|쯤|경|左右)/gu, ''],
];

/** "(20 mg at 8) and 10 (at 1)", where a number behind "and" has a clock of its own. */
const BARE_AMOUNT =
  /(?<=(?:,|(?<!\p{L})(?:and|und|et|y|e|và|then|dann|luego)) )\d+(?:[.,]\d+)?(?= (?:at|um|à|a las?|alle|lúc) \d)/giu;
