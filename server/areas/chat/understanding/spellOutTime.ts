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

const HALVES: Record<string, number> = {
  ...{ eins: 1, zwei: 2, drei: 3, vier: 4, fünf: 5, sechs: 6 },
  ...{ sieben: 7, acht: 8, neun: 9, zehn: 10, elf: 11, zwölf: 12 },
};

const halfBefore = (_now: number, word: string) => {
  const hour = HALVES[word.toLowerCase()] ?? Number(word);
  return `${hour === 1 ? 12 : hour - 1}:30`;
};

const CHINESE: Spelling[] = [
  [/大后天|大後天/g, (now) => eastDay(now + 3 * DAY_MS)],
  [/后天|後天/g, (now) => eastDay(now + 2 * DAY_MS)],
  [/(?:这|這|本)?(?:个|個)?(?:周|週)末/g, '周六'],
  [/半(?:个|個)?(?:小时|小時|钟头|鐘頭)(?:后|後|之后|之後)/g, (now) => eastTime(now + 30 * MINUTE_MS, '点')],
];

const SPELLINGS: Partial<Record<ChatLanguage, Spelling[]>> = {
  en: [[/\b(?:in )?half an hour\b/gi, 'in 30 minutes']],
  de: [
    [/\bhalb (eins|zwei|drei|vier|fünf|sechs|sieben|acht|neun|zehn|elf|zwölf|\d{1,2})\b/gi, halfBefore],
    [/\b(heute|morgen) früh um\b/gi, (_now, day) => `${day} um`],
    [/\bin (?:einer )?halben Stunde\b/gi, 'in 30 Minuten'],
    [/(heute|(?<!\p{L})(?:über)?morgen) früh(?!\p{L})/giu, (_now, day) => `${day} um 8 Uhr`],
  ],
  ja: [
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
};

/** Says times in words that the parser of dates knows. */
export function spellOutTime(text: string, language: ChatLanguage, wallNow: number): string {
  let spelled = text;
  for (const [pattern, said] of SPELLINGS[language] ?? []) {
    spelled = spelled.replace(pattern, (_all, ...groups: string[]) =>
      typeof said === 'string' ? said : said(wallNow, ...groups),
    );
  }
  return spelled;
}
