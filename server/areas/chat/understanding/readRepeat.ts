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

const PHRASES: Record<ChatLanguage, Phrase[]> = {
  en: [
    [/\b(?:every|each) (mon|tues|wednes|thurs|fri|satur|sun)days?\b/i, 'FREQ=WEEKLY;BYDAY=%', '$1day'],
    [/\b(?:every|each) (morning|evening|afternoon)\b/i, 'FREQ=DAILY', 'in the $1'],
    [/\b(?:every|each) night\b/i, 'FREQ=DAILY', 'tonight'],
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
  fr: [
    [
      /(?:chaque|tous les) (lundi|mardi|mercredi|jeudi|vendredi|samedi|dimanche)s?(?!\p{L})/iu,
      'FREQ=WEEKLY;BYDAY=%',
      '$1',
    ],
    [/(?:chaque|tous les) (matin|soir)s?(?!\p{L})/iu, 'FREQ=DAILY', 'ce $1'],
    [/en semaine|(?:chaque jour|tous les jours) ouvrés?/i, WORKDAYS],
    [/chaque jour|tous les jours/i, 'FREQ=DAILY'],
    [/chaque semaine|toutes les semaines/i, 'FREQ=WEEKLY'],
    [/chaque mois|tous les mois/i, 'FREQ=MONTHLY'],
    [/chaque année|tous les ans/i, 'FREQ=YEARLY'],
  ],
  es: [
    [
      /(?:cada|todos los) (lunes|martes|miércoles|jueves|viernes|sábado|domingo)s?(?!\p{L})/iu,
      'FREQ=WEEKLY;BYDAY=%',
      '$1',
    ],
    [/(?:cada|todas las) (mañana|tarde|noche)s?(?!\p{L})/iu, 'FREQ=DAILY', 'por la $1'],
    [/entre semana|(?:cada día|todos los días) laborables?/i, WORKDAYS],
    [/cada día|todos los días/i, 'FREQ=DAILY'],
    [/cada semana|todas las semanas/i, 'FREQ=WEEKLY'],
    [/cada mes|todos los meses/i, 'FREQ=MONTHLY'],
    [/cada año|todos los años/i, 'FREQ=YEARLY'],
  ],
  it: [
    [
      /(?:ogni|tutti i|tutte le) (lunedì|martedì|mercoledì|giovedì|venerdì|sabato|domenica)(?!\p{L})/iu,
      'FREQ=WEEKLY;BYDAY=%',
      '$1',
    ],
    [/(?:ogni|tutte le) mattin[ae]/i, 'FREQ=DAILY', 'questa mattina'],
    [/(?:ogni|tutte le) ser[ae]/i, 'FREQ=DAILY', 'questa sera'],
    [/nei giorni feriali|ogni giorno feriale/i, WORKDAYS],
    [/ogni giorno|tutti i giorni/i, 'FREQ=DAILY'],
    [/ogni settimana|tutte le settimane/i, 'FREQ=WEEKLY'],
    [/ogni mese|tutti i mesi/i, 'FREQ=MONTHLY'],
    [/ogni anno|tutti gli anni/i, 'FREQ=YEARLY'],
  ],
  ko: [
    [/매주\s*([월화수목금토일])요일(?:마다)?/, 'FREQ=WEEKLY;BYDAY=%', '$1요일'],
    [/(?:매일|날마다)\s*(아침|저녁|밤)(?:마다)?/, 'FREQ=DAILY', '$1'],
    [/평일(?:마다|에)?/, WORKDAYS],
    [/매일|날마다/, 'FREQ=DAILY'],
    [/매주/, 'FREQ=WEEKLY'],
    [/매달|매월/, 'FREQ=MONTHLY'],
    [/매년/, 'FREQ=YEARLY'],
  ],
  vi: [
    [
      /(?:mỗi|vào) (thứ (?:hai|ba|tư|năm|sáu|bảy)|chủ nhật)(?: hàng tuần| hằng tuần)/i,
      'FREQ=WEEKLY;BYDAY=%',
      '$1',
    ],
    [/mỗi (thứ (?:hai|ba|tư|năm|sáu|bảy)|chủ nhật)/i, 'FREQ=WEEKLY;BYDAY=%', '$1'],
    [/mỗi (?:buổi )?sáng/i, 'FREQ=DAILY', 'sáng nay'],
    [/mỗi (?:buổi )?tối/i, 'FREQ=DAILY', 'tối nay'],
    [/(?:mỗi|hàng|hằng) ngày/i, 'FREQ=DAILY'],
    [/(?:mỗi|hàng|hằng) tuần/i, 'FREQ=WEEKLY'],
    [/(?:mỗi|hàng|hằng) tháng/i, 'FREQ=MONTHLY'],
    [/(?:mỗi|hàng|hằng) năm/i, 'FREQ=YEARLY'],
  ],
  ja: EAST,
  zh: EAST,
  'zh-TW': EAST,
  'zh-HK': EAST,
};

const DAY_NAMES = [
  ['mon', 'tues', 'wednes', 'thurs', 'fri', 'satur', 'sun'],
  ['mon', 'diens', 'mitt', 'donners', 'frei', 'sams', 'sonn'],
  ['lundi', 'mardi', 'mercredi', 'jeudi', 'vendredi', 'samedi', 'dimanche'],
  ['lunes', 'martes', 'miércoles', 'jueves', 'viernes', 'sábado', 'domingo'],
  ['lunedì', 'martedì', 'mercoledì', 'giovedì', 'venerdì', 'sabato', 'domenica'],
  ['thứ hai', 'thứ ba', 'thứ tư', 'thứ năm', 'thứ sáu', 'thứ bảy', 'chủ nhật'],
  [...'월화수목금토일'],
  [...'月火水木金土日'],
  [...'一二三四五六日'],
  [...'一二三四五六天'],
];

export function readRepeat(text: string, language: ChatLanguage): SpokenRepeat | null {
  for (const [phrase, rule, first = ''] of PHRASES[language]) {
    const found = phrase.exec(text);
    if (!found) continue;
    const name = (found[1] ?? '').toLowerCase();
    const day = Math.max(...DAY_NAMES.map((names) => names.indexOf(name)));
    const rest = text.replace(phrase, first).replace(/\s+/g, ' ').trim();
    return { rule: rule.replace('%', DAYS[day] ?? ''), words: found[0], rest };
  }
  return null;
}
