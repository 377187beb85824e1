import type { ChatLanguage } from './languageOf';

export interface SpokenRepeat {
  rule: string;
  /** As it was said: "every Monday". */
  words: string;
  /** The text without it, but for the day and time that it names. */
  rest: string;
}

const DAYS = ['MO', 'TU', 'WE', 'TH', 'FR', 'SA', 'SU'];
const WORKDAYS = 'FREQ=WEEKLY;BYDAY=MO,TU,WE,TH,FR';

/** A phrase, its rule, and what of it still tells the first time. "%" is the day that the first group names. */
type Phrase = [RegExp, string, string?];

const EAST: Phrase[] = [
  [/毎週の?([月火水木金土日])曜日?/, 'FREQ=WEEKLY;BYDAY=%', '$1曜日'],
  [/每(?:个|個)?(?:周|週|星期|礼拜|禮拜)([一二三四五六日天])/, 'FREQ=WEEKLY;BYDAY=%', '周$1'],
  [/毎朝/, 'FREQ=DAILY', '朝'],
  [/毎晩|每晚/, 'FREQ=DAILY', '今晚'],
  [/平日(?:は|に)?(?:毎日)?|每(?:个|個)?工作日/, WORKDAYS],
  [/毎日|每天|每日/, 'FREQ=DAILY'],
  [/毎週|每(?:个|個)?(?:周|週|星期)/, 'FREQ=WEEKLY'],
  [/毎月|每(?:个|個)?月/, 'FREQ=MONTHLY'],
  [/毎年|每年/, 'FREQ=YEARLY'],
];

const PHRASES: Partial<Record<ChatLanguage, Phrase[]>> = {
  en: [
    [/\b(?:every|each) (mon|tues|wednes|thurs|fri|satur|sun)days?\b/i, 'FREQ=WEEKLY;BYDAY=%', '$1day'],
    [/\b(?:every|each) (morning|evening|afternoon)\b/i, 'FREQ=DAILY', 'in the $1'],
    [/\b(?:every|each) (?:week|work)day\b|\bon weekdays\b/i, WORKDAYS],
    [/\b(?:every|each) day\b|\bdaily\b/i, 'FREQ=DAILY'],
    [/\b(?:every|each) week\b|\bweekly\b/i, 'FREQ=WEEKLY'],
    [/\b(?:every|each) month\b|\bmonthly\b/i, 'FREQ=MONTHLY'],
    [/\b(?:every|each) year\b|\byearly\b/i, 'FREQ=YEARLY'],
  ],
  de: [
    [/\bjeden (Mon|Diens|Mitt|Donners|Frei|Sams|Sonn)(tag|woch)\b/i, 'FREQ=WEEKLY;BYDAY=%', '$1$2'],
    [/\bjeden (Morgen|Abend)\b/i, 'FREQ=DAILY', 'heute $1'],
    [/\bwerktags\b|\bjeden (?:Werk|Arbeits)tag\b/i, WORKDAYS],
    [/\bjeden Tag\b|\btäglich\b/i, 'FREQ=DAILY'],
    [/\bjede Woche\b|\bwöchentlich\b/i, 'FREQ=WEEKLY'],
    [/\bjeden Monat\b|\bmonatlich\b/i, 'FREQ=MONTHLY'],
    [/\bjedes Jahr\b|\bjährlich\b/i, 'FREQ=YEARLY'],
  ],
  ja: EAST,
  zh: EAST,
  'zh-TW': EAST,
  'zh-HK': EAST,
};

const DAY_NAMES = [
  ['mon', 'tues', 'wednes', 'thurs', 'fri', 'satur', 'sun'],
  ['mon', 'diens', 'mitt', 'donners', 'frei', 'sams', 'sonn'],
  [...'月火水木金土日'],
  [...'一二三四五六日'],
  [...'一二三四五六天'],
];

export function readRepeat(text: string, language: ChatLanguage): SpokenRepeat | null {
  for (const [phrase, rule, first = ''] of PHRASES[language] ?? []) {
    const found = phrase.exec(text);
    if (!found) continue;
    const name = (found[1] ?? '').toLowerCase();
    const day = Math.max(...DAY_NAMES.map((names) => names.indexOf(name)));
    const rest = text.replace(phrase, first).replace(/\s+/g, ' ').trim();
    return { rule: rule.replace('%', DAYS[day] ?? ''), words: found[0], rest };
  }
  return null;
}
