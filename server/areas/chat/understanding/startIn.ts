import { wallText } from '../../../core/wallClock';
import { cycleWordsIn } from './billTermsIn';
import type { ChatLanguage } from './languageOf';
import { readTime } from './readTime';

interface SpokenStart {
  /** "2026-05-01", or null when no day was said. */
  day: string | null;
  /** The words around it. */
  rest: string;
}

/** Since when something has been going on, or when it begins: "since May", "ab 1. Februar". */
export function startIn(text: string, language: ChatLanguage, now: number, zone: string): SpokenStart {
  // How often it is charged is no time of its own.
  const cycle = cycleWordsIn(text) ?? '';
  const plain = cycle ? text.replace(cycle, CYCLE) : text;
  const latest = SINCE.test(text) ? now : now + SOON;
  const dayText = (at: number) => wallText(at, zone).slice(0, 10);
  // Who says no week, month or year means the next such day, or the last one.
  for (const days of [0, 7, 31, 366]) {
    const time = readTime(plain, language, now - days * DAY_MS, zone);
    if (!time || time.repeat || time.names === 'clock') break;
    const day = dayText(time.at);
    if (day <= dayText(latest)) return { day, rest: time.rest.replace(CYCLE, () => cycle) };
  }
  return { day: null, rest: text };
}

const CYCLE = '\ufffb';
const DAY_MS = 86_400_000;
/** What comes so soon is still to begin. */
const SOON = 45 * DAY_MS;

/** Words that speak of the past alone. */
const SINCE = /since|seit|depuis|以来|以來|이후/i;
