import type { ChatLanguage } from './languageOf';

const DAY_MS = 86_400_000;
const MINUTE_MS = 60_000;

type Spelling = [RegExp, string | ((now: number, ...groups: string[]) => string)];

/** "1月5日" */
const eastDay = (wall: number) => {
  const date = new Date(wall);
  return `${date.getUTCFullYear()}年${date.getUTCMonth() + 1}月${date.getUTCDate()}日`;
};
const eastTime = (wall: number, hour: string) => {
  const date = new Date(wall);
  return `${eastDay(wall)}${date.getUTCHours()}${hour}${date.getUTCMinutes()}分`;
};

/** The given day of next week, whose weeks begin on Monday. */
function nextWeek(now: number, weekday: number): number {
  const today = (new Date(now).getUTCDay() + 6) % 7;
  return now + (7 - today + weekday) * DAY_MS;
}

const MONTHS = 'Januar Februar März April Mai Juni Juli August September Oktober November Dezember'.split(
  ' ',
);

const HOURS: Record<string, number> = {
  ...{ eins: 1, zwei: 2, drei: 3, vier: 4, fünf: 5, sechs: 6 },
  ...{ sieben: 7, acht: 8, neun: 9, zehn: 10, elf: 11, zwölf: 12 },
  ...{ one: 1, two: 2, three: 3, four: 4, five: 5, six: 6 },
  ...{ seven: 7, eight: 8, nine: 9, ten: 10, eleven: 11, twelve: 12 },
};

/** On clocks of twelve hours, so many later. */
const hourIn = (word = '', later = 0): number =>
  (((HOURS[word.toLowerCase()] ?? Number(word)) + later + 11) % 12) + 1;

const halfBefore = (_now: number, word: string) => `${hourIn(word, -1)}:30`;

/** The next such day, in words that the parser knows: "on the 14th" is "January 14". */
const dayOfMonth =
  (language: ChatLanguage, before = '') =>
  (now: number, said = ''): string => {
    const day = Number(said);
    const date = new Date(now);
    if (day < 1 || day > 31) return `${before}${said}`;
    if (day < date.getUTCDate()) date.setUTCMonth(date.getUTCMonth() + 1, 1);
    date.setUTCDate(day);
    // February has no 30th.
    if (date.getUTCDate() !== day) date.setUTCDate(day);
    if (/^(?:ja|zh)/.test(language)) return eastDay(date.getTime());
    if (language === 'ko') return ` ${isoDay(date.getTime())} `;
    const look = { month: 'long', day: 'numeric', timeZone: 'UTC' } as const;
    return before + new Intl.DateTimeFormat(language, look).format(date);
  };

const CHINESE: Spelling[] = [
  [/(?<![\d月])(\d{1,2})[号號日](?![楼樓线線店前后後内內])/g, dayOfMonth('zh')],
  [/大后天|大後天/g, (now) => eastDay(now + 3 * DAY_MS)],
  [/后天|後天/g, (now) => eastDay(now + 2 * DAY_MS)],
  [/(?:这|這|本)?(?:个|個)?(?:周|週)末/g, '周六'],
  [/半(?:个|個)?(?:小时|小時|钟头|鐘頭)(?:后|後|之后|之後)/g, (now) => eastTime(now + 30 * MINUTE_MS, '点')],
];

const isoDay = (wall: number) => new Date(wall).toISOString().slice(0, 10);

const KOREAN_HOURS = '한 두 세 네 다섯 여섯 일곱 여덟 아홉 열 열한 열두'.split(' ');

/** "오후 3시 반", "세 시" */
function koreanTime(_now: number, part = '', said = '', minutes = '', half = ''): string {
  const hour = KOREAN_HOURS.indexOf(said) + 1 || Number(said);
  const isLater = /오후|저녁|밤/.test(part) && hour < 12;
  const isNight = /새벽/.test(part) || (/오전/.test(part) && hour < 10);
  const clock = `${isLater ? hour + 12 : hour}`.padStart(isNight ? 2 : 1, '0');
  return ` ${clock}:${half ? '30' : (minutes || '0').padStart(2, '0')} `;
}

/** The parser knows no Korean, so that it gets English. */
const KOREAN: Spelling[] = [
  [/(?<![\d월]\s?)(\d{1,2})일(?!\s*(?:후|뒤|간|동안))(?:까지|에는|에|로)*/g, dayOfMonth('ko')],
  [/(\d+)\s*분\s*(?:후|뒤)(?:에)?/g, ' in $1 minutes '],
  [/(\d+|한)\s*시간\s*(?:후|뒤)(?:에)?/g, (_now, hours) => ` in ${Number(hours) || 1} hours `],
  [/(?:30분|반 시간)\s*(?:후|뒤)(?:에)?/g, ' in 30 minutes '],
  [/(\d+)\s*일\s*(?:후|뒤)(?:에)?/g, (now, days) => ` ${isoDay(now + Number(days) * DAY_MS)} `],
  [
    /(?:(오전|오후|아침|저녁|밤|새벽)\s*)?(\d{1,2}|열한|열두|다섯|여섯|일곱|여덟|아홉|[한두세네열])\s*시(?!간)(?:\s*(\d{1,2})\s*분|\s*(반)(?=까지|에|부터|쯤|\s|$))?(?:까지|에는|에|부터|쯤|로|으로)*/g,
    koreanTime,
  ],
  [
    /다음\s*주\s*([월화수목금토일])요일(?:까지|에는|에|로|으로)*/g,
    (now, day) => ` ${isoDay(nextWeek(now, '월화수목금토일'.indexOf(day ?? '')))} `,
  ],
  [
    /(?<![가-힣])([월화수목금토일])요일(?:까지|에는|에|로|으로)*/g,
    (_now, day) => ` ${WEEKDAYS['월화수목금토일'.indexOf(day ?? '')]} `,
  ],
  [/(?:이번\s*)?주말(?:까지|에는|에|로)*/g, ' saturday '],
  [/오늘\s*(?:밤|저녁)(?:까지|에는|에|로|으로)*/g, ' tonight '],
  [/(?<![가-힣])모레(?:까지|에는|에|로)*/g, (now) => ` ${isoDay(now + 2 * DAY_MS)} `],
  [/(?<![가-힣])내일(?:까지|에는|은|로)*/g, ' tomorrow '],
  [/(?<![가-힣])오늘(?:까지|에는|은|로)*(?![가-힣])/g, ' today '],
  [/(?<![가-힣])어제(?:는)?(?![가-힣])/g, ' yesterday '],
  [/(?<![가-힣])아침(?:에)?(?![가-힣])/g, ' in the morning '],
  [/(?<![가-힣])(?:저녁|밤)(?:에)?(?![가-힣])/g, ' in the evening '],
];

const WEEKDAYS = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'];

/** "5 de la tarde" on clocks of 24 hours; the first group is the hour, the second the minutes. */
const later =
  (words: string) =>
  (_now: number, hour = '', minutes = '00') =>
    `${words} ${Number(hour) < 12 ? Number(hour) + 12 : hour}:${minutes}`;

const SPELLINGS: Partial<Record<ChatLanguage, Spelling[]>> = {
  en: [
    [/\bafter work\b/gi, 'at 6pm'],
    [/\b(?:in )?half an hour\b/gi, 'in 30 minutes'],
    [/\b(?:on|by|until|till|before|for) the (\d{1,2})(?:st|nd|rd|th)\b(?! of\b)/gi, dayOfMonth('en', 'on ')],
    [/\b(?:at |around )?half past (\w+)\b/gi, (_now, hour) => `at ${hourIn(hour)}:30`],
    [/\b(?:at |around )?(?:a )?quarter past (\w+)\b/gi, (_now, hour) => `at ${hourIn(hour)}:15`],
    [/\b(?:at |around )?(?:a )?quarter to (\w+)\b/gi, (_now, hour) => `at ${hourIn(hour, -1)}:45`],
    [/\b(?:at |around )?(\d{1,2})ish\b/gi, 'at $1'],
    // As it is spoken; "at one point" and "at two shops" are no times.
    [
      /\b(at|by|until|till|around) (one|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve)(?=$|[.,;:!?]| (?:o['’]?clock|[ap]\.?m|tomorrow|today|tonight|sharp|on|in the|and|every|then)\b)/gi,
      (_now, when, hour) => `${when} ${hourIn(hour)}`,
    ],
  ],
  de: [
    [/\bnach (?:der Arbeit|Feierabend)\b/gi, 'um 18 Uhr'],
    [
      /\b(\d{1,2})\.(\d{1,2})\.(?!\d)/g,
      (_now, day, month) => `${day}. ${MONTHS[Number(month) - 1] ?? month}`,
    ],
    [
      /\b(?:am|zum) (\d{1,2})\.(?!\s?(?:\d|jan|feb|mär|apr|mai|jun|jul|aug|sep|okt|nov|dez))/gi,
      dayOfMonth('de', 'am '),
    ],
    [/\bviertel nach (\S+)/gi, (_now, hour) => `${hourIn(hour)}:15`],
    [/\bviertel vor (\S+)/gi, (_now, hour) => `${hourIn(hour, -1)}:45`],
    [/\bhalb (eins|zwei|drei|vier|fünf|sechs|sieben|acht|neun|zehn|elf|zwölf|\d{1,2})\b/gi, halfBefore],
    [
      /\bum (eins|zwei|drei|vier|fünf|sechs|sieben|acht|neun|zehn|elf|zwölf)(?!\p{L})/giu,
      (_now, hour) => `um ${hourIn(hour)}`,
    ],
    [/\b(heute|morgen) früh um\b/gi, (_now, day) => `${day} um`],
    [/\bin (?:einer )?halben Stunde\b/gi, 'in 30 Minuten'],
    [/(heute|(?<!\p{L})(?:über)?morgen) früh(?!\p{L})/giu, (_now, day) => `${day} um 8 Uhr`],
  ],
  ja: [
    [
      /(今日|明日|明後日|あさって)の?(朝|夕方|夜|晩)(?![\d一二三四五六七八九十])/g,
      (_now, day, part) => `${day}の${{ 朝: 9, 夕方: 17 }[part ?? ''] ?? 19}時`,
    ],
    [/(?<![\d月])(\d{1,2})日(?![間後前分])/g, dayOfMonth('ja')],
    [/(\d+)\s*分後/g, (now, minutes) => eastTime(now + Number(minutes) * MINUTE_MS, '時')],
    [/(\d+)\s*時間後/g, (now, hours) => eastTime(now + Number(hours) * 60 * MINUTE_MS, '時')],
    [/(\d+)\s*日後/g, (now, days) => eastDay(now + Number(days) * DAY_MS)],
    [/明後日|あさって/g, (now) => eastDay(now + 2 * DAY_MS)],
    [/あした|あす/g, '明日'],
    [/きょう/g, '今日'],
    [
      /来週の?([月火水木金土日])曜日?/g,
      (now, day) => eastDay(nextWeek(now, '月火水木金土日'.indexOf(day ?? ''))),
    ],
    [/週末/g, '土曜日'],
    [/お昼/g, '12時'],
  ],
  zh: CHINESE,
  'zh-TW': CHINESE,
  'zh-HK': CHINESE,
  ko: KOREAN,
  fr: [
    [/apr[eè]s le (?:travail|boulot)/gi, 'à 18h'],
    [
      /\b(\d{1,2}) h(?:eures?)?(?: (\d\d))?(?![\p{L}\d])/giu,
      (_now, hour, minutes = '') => `${hour}h${minutes}`,
    ],
    [
      /\ble (\d{1,2})(?!\s*(?:h|:|\d|janv|févr|mars|avr|mai|juin|juil|août|sept|oct|nov|déc|er))/gi,
      dayOfMonth('fr', 'le '),
    ],
    [
      /à (\d{1,2})\s*h(?:eures?)? et (demie|quart)/gi,
      (_now, hour, part) => `à ${hour}h${part === 'quart' ? 15 : 30}`,
    ],
    [/dans une demi[- ]heure/gi, 'dans 30 minutes'],
    [/à (\d{1,2})\s*h(?:eures?)?\s*(\d\d)? (?:de l['’]après-midi|du soir)/gi, later('à')],
  ],
  es: [
    [/despu[eé]s del trabajo/gi, 'a las 18:00'],
    [/\bel (\d{1,2})(?!\s*(?:de\s|:|\d))/gi, dayOfMonth('es', 'el ')],
    [
      /a las? (\d{1,2}) y (media|cuarto)/gi,
      (_now, hour, part) => `a las ${hour}:${part === 'cuarto' ? 15 : 30}`,
    ],
    [/(?:en|dentro de) media hora/gi, 'en 30 minutos'],
    [/a las? (\d{1,2})(?::(\d\d))? de la (?:tarde|noche)/gi, later('a las')],
    [/ de la mañana/gi, ''],
    [/por la mañana(?!.* a las? \d)/gi, 'a las 9:00'],
    [/por la tarde(?!.* a las? \d)/gi, 'a las 15:00'],
    [/(?:por|esta) (?:la )?noche(?!.* a las? \d)/gi, 'a las 19:00'],
    [/por la (?:mañana|tarde|noche)/gi, ''],
  ],
  it: [
    [/dopo il lavoro/gi, 'alle 18'],
    [
      /\bil (\d{1,2})(?!\s*(?::|\d|gen|feb|mar|apr|mag|giu|lug|ago|set|ott|nov|dic))/gi,
      dayOfMonth('it', 'il '),
    ],
    [
      /alle (\d{1,2}) e (mezz[ao]|un quarto)/gi,
      (_now, hour, part) => `alle ${hour}:${part === 'un quarto' ? 15 : 30}`,
    ],
    [/(?:tra|fra) mezz['’]?ora/gi, 'tra 30 minuti'],
    [/alle? (\d{1,2})(?:[:.](\d\d))? (?:del pomeriggio|di sera)/gi, later('alle')],
    [/ (?:di mattina|del mattino)/gi, ''],
  ],
  vi: [
    [/nửa tiếng nữa/gi, '30 phút nữa'],
    [/(\d{1,2}) giờ rưỡi/gi, '$1 giờ 30'],
    [/(?:ngày|mùng|mồng) (\d{1,2})(?!\s*(?:[/-]|tháng|\d))/gi, dayOfMonth('vi', 'ngày ')],
  ],
};

/** Says times in words that the parser of dates knows. */
export function spellOutTime(text: string, language: ChatLanguage, wallNow: number): string {
  let spelled = text;
  for (const [pattern, said] of SPELLINGS[language] ?? []) {
    spelled = spelled.replace(pattern, (_all, ...groups: string[]) =>
      typeof said === 'string' ? said.replace('$1', groups[0] ?? '') : said(wallNow, ...groups),
    );
  }
  return spelled;
}
