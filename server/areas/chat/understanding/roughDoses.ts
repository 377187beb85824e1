import { doseTimesIn, SLOTS } from './doseTimesIn';
import { ONE_MORE, PAUSES } from './eachMedicine';
import type { ChatLanguage } from './languageOf';
import { withoutKind } from './medicineKind';
import { AMOUNTS, NO_UNIT } from './medicineWords';
import { GAP } from './readTime';
import { withHour } from './withHour';
import { wordsFor } from './words';

/**
 * "Metformin 500 at 8", "20 mg in the morning and 10 at 1", "50 mg before bed, around 10", "twice a day, 8 and 8": the doses as a
 * plan has them. Whoever tells them so is asked about each amount and hour before anything is entered. `names` are the medicines.
 */
export function roughDoses(text: string, names: string[], language: ChatLanguage): string {
  const near = exactHours(text);
  // "One in the morning and two at night", but not "one in the afternoon"
  const counted = names[0] ? [...near.matchAll(COUNT_THEN)] : [];
  const areParted = counted.length > 1;
  // "2 in the morning and 1 at 7pm", but not "7 in the morning and 1 in the afternoon"
  const areCounts =
    areParted &&
    counted.every(([count]) => !(Number(count) > MOST_TABLETS)) &&
    counted.some(({ index, 0: count }) => NO_HOUR.test(near.slice(index + count.length)));
  // "Half a xanax", "two metformin", but "half a tablet" is an amount already
  const exact = COUNTS.reduce(
    (told, [words, count]) =>
      told.replace(words, (said, at: number) => {
        const behind = told.slice(at + said.length).toLowerCase();
        const isOfName = count !== '1' && names.some((name) => behind.startsWith(name.toLowerCase()));
        const isThen = areParted && THEN.test(behind) && !AT.test(told.slice(0, at));
        return isOfName || isThen ? `${count}${NO_UNIT} ` : said;
      }),
    near,
  );
  const measured = [...exact.matchAll(AMOUNTS)].map(({ index, 0: { length } }) => [index, index + length]);
  const numbers = [...exact.matchAll(BARE)];
  // A pasted list is no plan, and a look at the hour of each number takes long.
  if (numbers.length > MOST_NUMBERS) return exact;
  const bare = numbers
    .filter(({ index }) => !measured.some(([start = 0, end = 0]) => index >= start && index < end))
    .map(({ index, 0: number }) => {
      const [ahead, behind] = [exact.slice(0, index), exact.slice(index + number.length)];
      const isNamed = names.some((name) =>
        withoutKind(ahead.replace(LITTLE, ''), '').toLowerCase().endsWith(name.toLowerCase()),
      );
      // "(I take) 2 aspirin", "10 more of the adderall"
      const counted = behind.toLowerCase().replace(OF_IT, '');
      const isCounted = names.some((name) => counted.startsWith(name.toLowerCase()));
      const isBig = Number(number.replace(',', '.')) > 12;
      // "At 3 medikinet 10"
      const before = isNamed ? ahead.split(PAUSES).at(-1) : '';
      const { clocks, times } = doseTimesIn(`${before} ${GAP} ${behind.split(PAUSES)[0]}`, language);
      const isAtClock = clocks.length > 0;
      // "Ritalin 8 in the morning" may be an hour, but not beside another amount.
      const isTimed = isAtClock || times.length > 0;
      const isCount = areCounts && THEN.test(behind.trimStart()) && !AT.test(ahead);
      const isSure = isNamed
        ? isBig || isAtClock || !isTimed || isCount
        : isCount || ((isCounted || (isTimed && isBig)) && !AT.test(ahead));
      const isNext = (isTimed && (isNamed || NEXT.test(ahead))) || ONE_MORE_AHEAD.test(ahead);
      return { index, length: number.length, isSure, isNext };
    });
  const areSure = names.length > 0 && (measured.length > 0 || bare.some(({ isSure }) => isSure));
  return bare
    .filter(({ isSure, isNext }) => isSure || (areSure && isNext))
    .reduceRight((told, { index, length }) => {
      const end = index + length;
      return told.slice(0, end) + NO_UNIT + told.slice(end);
    }, exact);
}

/** "Around 3", "8ish" and "8, 12 and 4" with the hours as a plan has them. */
export const exactHours = (text: string): string =>
  NEARLY.reduce((told, [near, at]) => told.replace(near, at), text).replace(HOURS, withHour);

const MOST_NUMBERS = 30;
const MOST_TABLETS = 4;

/** A number that bears neither a unit nor what makes an hour of it. */
const BARE =
  /(?<![\p{Script=Latin}\d.,:/-])\d+(?:[.,]\d+)?(?![\d:/%-]|[.,]\d|\s?(?:h\d*|uhr|[ap]\.?m\.?|o['’]?clock|heures?|giờ|x|times|mal|veces|fois|volte|lần|st|nd|rd|th|days?|tage?n?|días?|jours?|giorni|ngày|weeks?|wochen?|semanas?)(?!\p{L})|\s?[時时點点시日天月年回次週周일시월번회주])/giu;
const COUNTS: [RegExp, string][] = [
  [/(?<!\p{L})(?:one|eine?|une?|una|một) /giu, '1'],
  [/(?<!\p{L})(?:half (?:an? )?|(?:(?:ei)?ne )?halbe |medi[oa] |une? demi[- ]e? ?|mezz[oa] |nửa )/giu, '½'],
  [/(?<!\p{L})(?:two|zwei|deux|dos|due|hai) /giu, '2'],
  [/(?<!\p{L})(?:three|drei|trois|tres|tre|ba) /giu, '3'],
];
const THEN = new RegExp(
  `^(?:(?:with|at|in|before|after|um|zu[mr]|beim|vor|nach|am|avant|après|con|por|antes|después|alle|prima|dopo)(?!\\p{L})|${SLOTS.map(({ source }) => source).join('|')})`,
  'iu',
);
/** What makes an amount of the number before it: "2 with breakfast", "1 at 7pm", "2 in the morning". */
const NO_HOUR = new RegExp(
  `^(?:(?:with|at|zu[mr]|beim|avec|con|alle)(?!\\p{L})|${SLOTS[0]?.source}|${SLOTS[3]?.source})`,
  'iu',
);
const COUNT_THEN = new RegExp(
  `(?:${COUNTS.map(([{ source }]) => source).join('|')}|(?<![\\p{L}\\d:.,])\\d )(?=${THEN.source.slice(1)})`,
  'giu',
);
const OF_IT = /^\s*(?:(?:more|of|the|my|mehr|vom?n?|de[lr]?|la|más|di) )*/u;
/** What stands between a medicine and its amount: "sertralina de 50". */
const LITTLE = /[\s,、:]*(?:(?<!\p{L})(?:de|von|di|of))?\s*$/iu;
const AT = new RegExp(`(?<!\\p{L})(?:${wordsFor('at')}) $`, 'iu');
const NEXT = new RegExp(`(?:[,&+]|(?<!\\p{L})(?:${wordsFor('and')}|then|dann|luego)) $`, 'iu');
const ONE_MORE_AHEAD = new RegExp(`(?:${ONE_MORE.source})\\s*$`, 'iu');
/** "(10 mg) 8, 12 and 4", "(twice a day,) 8 and 8" */
const HOURS = new RegExp(
  `(?<=[\\p{L},:] )(?<!(?:${wordsFor('at')}) )\\d{1,2}(?::\\d\\d)?(?:(?:, | (?:${wordsFor('and')}) )\\d{1,2}(?::\\d\\d)?)+(?=[\\s.!]*$)`,
  'iu',
);

/** What stands before a clock that is only near, and what leads to an exact one. */
const NEARLY: [RegExp, string][] = [
  [/(?<!\p{L})(in the|each|every) a\.?m(?!\p{L})/giu, '$1 morning'],
  [/(?<!\p{L})(in the|each|every) p\.?m(?!\p{L})/giu, '$1 evening'],
  // "Two tablets with breakfast and one with dinner"
  [
    /(?<=(?<!\p{L})(?:and|und|et|y|e) )(?:one|eine?|une?|una)(?= (?:with|at|in|before|after|zu[mr]|beim|vor|nach|am|abends|au|avant|après|con|en|por|antes|después)(?!\p{L}))/giu,
    '1',
  ],
  // "(Two with breakfast and one) with my tea" is a meal, where "at 8 with my tea" is a drink.
  [
    /(?:with|at|for) (?:my )?tea(?<=(?:breakfast|morning|lunch|noon)[^.;\n]{0,60}(?:,|&|(?<!\p{L})and) (?:(?:\d|one|two|half|another|the other) (?:\p{L}+ )?)?(?:with|at|for) (?:my )?tea)(?: ?time)?(?!\p{L})/giu,
    'in the evening',
  ],
  [/(?<!\p{L})(?:au|avec le) petit[- ]d[ée]j\p{L}*/giu, 'le matin'],
  [/(?<!\p{L})(?:au|avec le) d[îi]ner/giu, 'le soir'],
  [/(?<!\p{L})(?:zum|beim) abend(?:essen|brot)/giu, 'abends'],
  [/(?<!\p{L})(?:zum|beim) mittagessen/giu, 'mittags'],
  // "When I get up (at 7)"
  [/(?<!\p{L})(?:when|once|as soon as|after) i (?:get|wake) up(?!\p{L})/giu, 'in the morning'],
  [/(?<!\p{L})(?:wenn ich aufstehe|(?:nach de|bei)m aufstehen)(?!\p{L})/giu, 'morgens'],
  [/(?<!\p{L})(?:cuando me (?:levanto|despierto)|al (?:levantar|despertar)me)(?!\p{L})/giu, 'por la mañana'],
  [/(?<!\p{L})(?:quand je me (?:lève|réveille)|au (?:lever|réveil))(?!\p{L})/giu, 'le matin'],
  [/(?<!\p{L})(?:quando mi (?:alzo|sveglio)|al risveglio)(?!\p{L})/giu, 'la mattina'],
  [/(?<!\p{L})(?:khi|lúc) (?:thức|ngủ) dậy(?!\p{L})/giu, 'buổi sáng'],
  [/起きたら|起床(?:時|後)|起きてすぐ/gu, '朝'],
  [/起床[时時后後]?/gu, '早上'],
  [/일어나(?:서|면|자마자)|기상 ?(?:후|직후)/gu, '아침에'],
  // "Before bed 930"
  [
    new RegExp(
      `(?<=(?:${SLOTS.map(({ source }) => source).join('|')})[\\s,]+(?:(?:at|like|around|um|a las|à) )?)([1-9]|1\\d|2[0-3])(15|30|45)(?![\\d.,:]*\\d| ?(?:m|µ|mc)?g(?!\\p{L}))`,
      'giu',
    ),
    '$1:$2',
  ],
  // "Ma thyroxine" is no Tuesday.
  [/^ma (?=\p{L}{4})/iu, ''],
  [/(?<!\p{L})(?:(?:at|by|around|about|like) )*(\d{1,2}(?::\d\d)?)ish(?!\p{L})/giu, 'at $1'],
  [
    /(?<!\p{L})(?:at )?(?:around|about|roughly|like)(?: at)? (?=\d{1,2}(?!\d|[.,]\d| ?(?:m|µ|mc)?g(?!\p{L})))/giu,
    'at ',
  ],
  [/(?<!\p{L})(?:(?:so|etwa|ungefähr|circa|ca\.) (?:um|gegen)|gegen) (?=\d)/giu, 'um '],
  [/(?<!\p{L})(?:como|más o menos|mas o menos|hacia|sobre|tipo)(?: a)? (?=las? \d)/giu, 'a '],
  [/(?<!\p{L})(?:vers|environ à|autour de) (?=\d)/giu, 'à '],
  [/(?<!\p{L})(?:verso|circa alle|intorno alle)(?: le)? (?=\d)/giu, 'alle '],
  [/(?<!\p{L})(?:khoảng|tầm)(?: lúc)? (?=\d{1,2}(?:[:h]| giờ))/giu, 'lúc '],
  [/(?<=\d(?:時|点|點|时|시)半?)(?:ごろ|頃|くらい|ぐらい|쯤|경|左右)/gu, ''],
];
