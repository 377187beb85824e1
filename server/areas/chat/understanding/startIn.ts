import { DAY_MS, wallText } from '../../../core/wallClock';
import type { Said } from '../assistantTypes';
import { cycleWordsIn } from './billTermsIn';
import { readTime, type SpokenTime } from './readTime';
import { anyOf } from './words';

/** Since when something has been going on, or when it begins, and the words around that: "since May", "ab 1. Februar". */
export function startIn(text: string, said: Said): { day: string | null; rest: string } {
  // How often it is charged is no time of its own, and "from January 94 euros" names no day.
  const hidden = [cycleWordsIn(text), CENTS.exec(text)?.[0]].map((words) => words ?? '\n');
  const plain = hidden.reduce((all, words, at) => all.replace(words, SIGNS.charAt(at)), text);
  const time = timeBy(said.now + (SINCE.test(text) ? DAY_MS : SOON), { ...said, text: plain });
  if (!time || time.repeat?.rule.match(/DAI|WEE/) || time.names === 'clock') return { day: null, rest: text };
  const rest = hidden.reduce((all, words, at) => all.replace(SIGNS.charAt(at), () => words), time.rest);
  return { day: wallText(time.at, said.zone).slice(0, 10), rest };
}

/** Who says no week, month or year means the next such day, or the last one where that would be too late. */
function timeBy(latest: number, { text, language, now, zone }: Said): SpokenTime | null {
  for (const days of [0, 7, 31, 366]) {
    const time = readTime(text, language, now - days * DAY_MS, zone);
    if (!time || time.at <= latest) return time;
  }
  return null;
}

/**
 * A day that is over: "on Monday" or "on the 3rd" is the last one, unless it is so near that it may be meant as it is. No day
 * is told by "tomorrow", which is always to come: "took it, and from tomorrow on it's 2 mg".
 */
export function dayPast(said: Said, nearDays = 1): number {
  const { text, language, now, zone } = said;
  const [next, before] = [now, now - DAY_MS].map((at) => readTime(text, language, at, zone)?.at ?? at);
  const isToCome = Number(next) > now && Number(next) - Number(before) === DAY_MS;
  return isToCome ? now : Math.min(now, timeBy(now + nearDays * DAY_MS, said)?.at ?? now);
}

/** They stand for what was hidden. */
const SIGNS = '\ufffa\ufffb';
/** What comes so soon is still to begin. */
const SOON = 100 * DAY_MS;

/** No month follows the sign, and no day is in dollars. */
const CENTS =
  /(?<![\d.,])\d+(?:(?:,\d\d|\.(?:1[3-9]|[2-9]\d))(?![\d.,]\d|\d)|(?= ?(?:[€$£]|euros?|dollars?|pounds?|quid)(?!\p{L})))/iu;

/** Words that speak of the past alone. */
export const SINCE = anyOf('since');
