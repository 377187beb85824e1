import * as en from 'chrono-node';
import * as de from 'chrono-node/de';
import * as es from 'chrono-node/es';
import * as fr from 'chrono-node/fr';
import * as it from 'chrono-node/it';
import * as ja from 'chrono-node/ja';
import * as vi from 'chrono-node/vi';
import * as zh from 'chrono-node/zh';
import { fromWall, toWall } from '../../../core/wallClock';
import type { ChatLanguage } from './languageOf';
import { readRepeat, type SpokenRepeat } from './readRepeat';
import { spellOutTime } from './spellOutTime';

export interface SpokenTime {
  at: number;
  /** After a day alone `at` is its last minute, after a clock time alone the next time the clocks show it. */
  names: 'day' | 'clock' | 'both';
  /** What was said beside the time. */
  rest: string;
  repeat?: SpokenRepeat;
}

const MINUTE_MS = 60_000;
const HOUR_MS = 60 * MINUTE_MS;
const DAY_MS = 24 * HOUR_MS;

const PARSERS: Partial<Record<ChatLanguage, Pick<typeof en, 'parse'>>> = {
  de,
  es,
  fr,
  it,
  ja,
  vi,
  zh,
  'zh-TW': zh,
  'zh-HK': zh,
};

/** The day and time that a sentence names, on the clocks of a zone; of a repetition the first. */
export function readTime(text: string, language: ChatLanguage, now: number, zone: string): SpokenTime | null {
  const repeat = readRepeat(text, language);
  if (!repeat) return readOnce(text, language, now, zone);
  const { rest } = repeat;
  const endOfToday = dayStart(toWall(now, zone)) + DAY_MS - MINUTE_MS;
  const first = readOnce(rest, language, now, zone) ?? {
    at: fromWall(endOfToday, zone),
    names: 'day',
    rest: closeGaps(rest),
  };
  return { ...first, repeat };
}

const dayStart = (wall: number) => Math.floor(wall / DAY_MS) * DAY_MS;

function readOnce(text: string, language: ChatLanguage, now: number, zone: string): SpokenTime | null {
  const wallNow = toWall(now, zone);
  const spelled = spellOutTime(text, language, wallNow);
  const found = (PARSERS[language] ?? en)
    .parse(spelled, { instant: new Date(wallNow), timezone: 0 }, { forwardDate: true })
    .filter((result) => isWhole(spelled, result.index, result.text));
  const words = found.map((result) => result.text).join(' ');
  const part = dayPart(words);
  const day = found.map(({ start, text }) => dayOf(start, text)).find((found) => found !== null);
  const clock = found.find(({ start }) => start.isCertain('hour'))?.start;
  const minutes = clock ? minutesOf(clock, words, part) : part;
  if (day === undefined && minutes === null) return null;

  let wall = day ?? dayStart(wallNow);
  wall += (minutes ?? 24 * 60 - 1) * MINUTE_MS;
  // "At nine", said in the evening, is tomorrow's.
  if (day === undefined && wall <= wallNow) wall += DAY_MS;
  let rest = spelled;
  for (const { index, text: time } of found.reverse()) {
    rest = `${rest.slice(0, index)}${GAP}${rest.slice(index + time.length)}`;
  }
  return {
    at: fromWall(wall, zone),
    names: minutes === null ? 'day' : day === undefined ? 'clock' : 'both',
    rest: closeGaps(rest),
  };
}

const GAP = '\ufffc';

/** Takes along the small words that led to the time. */
const closeGaps = (text: string) =>
  text
    .replace(
      /(?:(?<![\p{L}\p{N}])(?:in the|in|this|on|at|by|for|to|until|till|before|due|from|um|am|bis|auf|für|ab|vor|nach|gegen|pour|à|para|a|al|le|les|el|este|il|per|alle|vào|lúc)\s+)*\ufffc(?:\s*(?:までに|まで|には|にも|に|の|は|へ|から|前に|之前|以前|的时候|的時候|,|，|、))*/giu,
      ' ',
    )
    .replace(/\s+/g, ' ')
    // A sentence that ended with its time.
    .replace(/ [.!。]$/, '')
    .trim();

/** Midnight in wall time. */
function dayOf(start: en.ParsedComponents, text: string): number | null {
  const isNamed = start.isCertain('day') || start.isCertain('weekday') || /week|woche|周|週/i.test(text);
  return isNamed
    ? Date.UTC(start.get('year') ?? 0, (start.get('month') ?? 1) - 1, start.get('day') ?? 1)
    : null;
}

function minutesOf(start: en.ParsedComponents, words: string, part: number | null): number {
  const hour = start.get('hour') ?? 0;
  const minutes = hour * 60 + (start.get('minute') ?? 0);
  if (start.isCertain('meridiem') || hour === 0 || hour >= 12 || /0\d[:h.]|凌晨/.test(words)) return minutes;
  // Hardly anybody means three in the night.
  const isLater = part === null ? hour < 7 : part >= NOON;
  return isLater ? minutes + NOON : minutes;
}

const NOON = 12 * 60;

const DAY_PARTS: [RegExp, number][] = [
  [/tonight|evening|abend|ce soir|soir|noche|sera|晚|夜|tối/i, 19],
  [/afternoon|nachmittag|après-midi|tarde|pomeriggio|下午|午後|chiều/i, 15],
  [/noon|mittag|midi|mediod|mezzogiorno|中午|正午|昼|trưa/i, 12],
  [/morning|früh|vormittag|matin|mattina|早|上午|朝|午前|sáng/i, 9],
];

function dayPart(text: string): number | null {
  const hour = DAY_PARTS.find(([words]) => words.test(text))?.[1];
  return hour === undefined ? null : hour * 60;
}

/** No part of a longer word, nor a short word that only looks like a day's abbreviation, nor a length of time. */
function isWhole(text: string, index: number, found: string): boolean {
  const isLatin = (sign: string | undefined) => !!sign && /\p{Script=Latin}/u.test(sign);
  if (isLatin(found[0]) && isLatin(text[index - 1])) return false;
  if (isLatin(found.at(-1)) && isLatin(text[index + found.length])) return false;
  return !/^(?:\p{Script=Latin}{1,3}|for .*|(?:\d+ ?|(?:an?|one|two|half an|un[ao]?) )(?:sec(?:ond[oi]?)?s?|segundos?|min(?:uten?|utes?|utos?|ut[oi]|s)?|hours?|hrs?|stunden?|std|horas?|or[ae]|days?|weeks?|d[ií]as?|giorn[oi]))$/iu.test(
    found,
  );
}
