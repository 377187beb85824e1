import { byMedTime, medTimeLabel, medTimeSortKey } from '../../../../src/domain/health/doseTimes';
import { formatMinutes } from '../../../../src/domain/time/wallTime';
import { amountIn } from './amountIn';

interface DoseTimes {
  /** As a plan holds them; none when it isn't clear when. */
  times: string[];
  /** The text without them. */
  rest: string;
}

/** When medicine is taken on its days: "at 8 in the evening", "every 8 hours", "twice a day". */
export function doseTimesIn(text: string): DoseTimes {
  let rest = text;
  const take = (words: RegExp): RegExpMatchArray[] => {
    const found = [...rest.matchAll(words)];
    rest = rest.replace(words, ' , ');
    return found;
  };
  const [interval] = take(INTERVAL);
  const clocks = take(CLOCK).map(clockTime);
  const [often] = take(OFTEN);
  const slots = SLOTS.flatMap(([slot, name]) => (take(slot).length > 0 ? [name] : []));
  // "At 8:00 and at bedtime"; "in the morning, at 8:00" is one dose.
  const said = [...clocks, ...slots.filter((slot) => !clocks.includes(medTimeLabel(slot)))];
  const count = often ? (amountIn(often[0].replace(A_DAY, ' ')) ?? 1) : 0;

  const timesOf = (): string[] => {
    if (interval) return everyHours(amountIn(interval[0]), said[0]);
    if (said.length === 0) return USUAL_TIMES[count] ?? [];
    return said.length >= count && said.length <= MOST_TIMES ? said : [];
  };
  const times = [...new Set(timesOf())].sort(byMedTime);
  return { times, rest };
}

const MOST_TIMES = 24;

/** For "twice a day", until the user says when. */
const USUAL_TIMES: Record<number, string[]> = {
  1: ['08:00'],
  2: ['08:00', '20:00'],
  3: ['08:00', '14:00', '20:00'],
  4: ['08:00', '12:00', '16:00', '20:00'],
};

/** None for steps that fall on other times each day. */
function everyHours(hours: number | null, first = '08:00'): string[] {
  if (!hours || 24 % hours !== 0) return [];
  return Array.from({ length: 24 / hours }, (_, step) =>
    formatMinutes((medTimeSortKey(first) + step * hours * 60) % (24 * 60)),
  );
}

const INTERVAL =
  /(?<!\p{L})(?:every|each|alle|toutes les|cada|ogni|mỗi|cứ(?: mỗi)?)\s*(?:\d+|\p{L}+)\s*(?:hours?|hrs?|stunden|std|heures?|h|horas?|ore|giờ|tiếng)(?!\p{L})|(?:每隔?)?[\d一二两兩三四六]+\s*(?:个|個)?(?:小时|小時|钟头|鐘頭)(?:一次)?|\d+\s*時間(?:ごと|毎|おき)?(?:に)?|\d+\s*시간\s*(?:마다|간격(?:으로)?)/giu;

/** "Three times a day". */
const OFTEN =
  /(?<!\p{L})(?:once|twice|(?:\d+|one|two|three|four)\s*(?:times?|x|×)|(?:\d+|ein|zwei|drei|vier)\s*-?mal|(?:\d+|une|deux|trois|quatre)\s*fois|(?:\d+|una|dos|tres|cuatro)\s*ve(?:z|ces)|(?:\d+|una|due|tre|quattro)\s*volt[ae]|(?:\d+|một|hai|ba|bốn)\s*lần)(?:\s*(?:a|per|pro|am|par|al|por|mỗi|một|\/)?\s*(?:day|daily|tag|täglich|jour|día|dia|giorno|ngày))?(?!\p{L})|(?:1日に?|一日に?|每天|每日|一天|毎日|하루에?)\s*[\d一二两兩三四한두세네]\s*(?:回|次|번)|[\d一二两兩三四]次/giu;

/** What stands beside the number there. */
const A_DAY = /^(?:1日に?|一日に?|每天|每日|一天|毎日|하루에?)|-?mal/giu;

const SLOTS: [words: RegExp, slot: string][] = [
  [
    /(?<!\p{L})(?:(?:in the |every )?mornings?|(?:at |with )?breakfast|morgens|(?:am |jeden )morgen|zum frühstück|früh|(?:le |du |chaque |au )?matin|(?:por la |de la |cada )mañana|desayuno|(?:la |ogni |di |del )?mattin[ao]|colazione|(?:buổi |mỗi )?sáng)(?!\p{L})|毎朝|朝早|朝|早上|早晨|早餐|아침/giu,
    'morning',
  ],
  [
    /(?<!\p{L})(?:(?:at )?noon|midday|(?:at |with )?lunch(?:time)?|mittags?|(?:à )?midi|mediodía|almuerzo|mezzogiorno|pranzo|(?:buổi )?trưa)(?!\p{L})|昼|中午|午餐|점심|정오/giu,
    'noon',
  ],
  [
    /(?<!\p{L})(?:(?:in the |every )?evenings?|(?:at |with )?dinner|abends|(?:am |jeden )abend|(?:le |du |chaque )?soir|(?:por la |de la |cada )(?:tarde|noche)|cena|(?:la |ogni |di |della )?sera|(?:buổi |mỗi )?tối)(?!\p{L})|毎晩|夕方|晩|夜晚|夜|晚上|晚餐|傍晚|晚|저녁/giu,
    'evening',
  ],
  [
    /(?<!\p{L})(?:(?:at |before )?bed(?:time)?|at night|before sleep(?:ing)?|vor dem (?:schlafen(?:gehen)?|schlafengehen)|nachts|au coucher|antes de (?:dormir|acostarme)|prima di (?:dormire|andare a letto)|trước khi ngủ)(?!\p{L})|寝る前|就寝前|睡前|자기 전|취침 전/giu,
    'bedtime',
  ],
];

const AFTERNOON =
  /(?<!\p{L})(?:(?:in the )?afternoon|nachmittags?|(?:de l['’])?après-midi|(?:de |por )la tarde|(?:del |di )?pomeriggio|(?:buổi )?chiều)(?!\p{L})|下午|午後|오후/iu;
const FORENOON = /上午|午前|오전/u;
const [, , [EVENING], [NIGHT]] = SLOTS as [unknown, unknown, [RegExp], [RegExp]];

const AT = 'at|um|à|a las?|alle|lúc';
const PART = [...SLOTS.map(([words]) => words), AFTERNOON, FORENOON].map(({ source }) => source).join('|');
const O_CLOCK = '(?:uhr|h(?!\\p{L})|giờ|時(?!間)|点|點|시(?!간))';
const HOUR = [
  '(?<h1>[01]?\\d|2[0-3])[:h.](?<m1>[0-5]\\d)(?!\\d)\\s*(?:(?<half1>[ap])\\.?m\\.?(?!\\p{L})|uhr|giờ)?',
  '(?<h2>1?\\d)\\s*(?<half2>[ap])\\.?m\\.?(?!\\p{L})',
  `(?<h3>[01]?\\d|2[0-3])\\s*${O_CLOCK}(?:\\s*(?:(?<half>半|반)|(?<m3>[0-5]\\d)(?!\\d|\\s*${O_CLOCK})\\s*(?:分|분|phút)?))?`,
  // "At 8, 14 and 20".
  `(?:(?:${AT})\\s+|(?<=(?<!\\p{L})(?:${AT})\\s+\\d[^.;]{0,60}?(?:,|and|und|et|y|e|và)\\s*))(?<h4>[01]?\\d|2[0-3])(?![\\d%]|[:.h]\\d|\\s*(?:[ap]\\.?m|uhr|h(?!\\p{L})|giờ))`,
].join('|');
/** An hour with the part of the day that stands beside it. */
const CLOCK = new RegExp(
  `(?:(?<before>${PART})[\\s,]*(?:(?:${AT})\\s+)?)?(?<!\\d)(?:${HOUR})` +
    `(?:\\s*(?<after>${PART})(?!\\s*(?:(?:${AT})\\s+)?\\d))?`,
  'giu',
);

function clockTime({ groups = {} }: RegExpMatchArray): string {
  const { h1, h2, h3, h4, m1, m3, half1, half2, half, before = '', after = '' } = groups;
  const hour = wholeHour(Number(h1 ?? h2 ?? h3 ?? h4), half1 ?? half2, `${before} ${after}`);
  return formatMinutes(hour * 60 + Number(m1 ?? m3 ?? (half ? 30 : 0)));
}

function wholeHour(hour: number, half: string | undefined, part: string): number {
  if (half) return (hour % 12) + (/p/i.test(half) ? 12 : 0);
  if (hour < 12 && AFTERNOON.test(part)) return hour + 12;
  const isLate = part.search(EVENING) >= 0 || part.search(NIGHT) >= 0;
  if (!isLate || hour > 12) return hour;
  // "2 at night" is after midnight.
  return hour === 12 ? 0 : hour < 5 ? hour : hour + 12;
}
