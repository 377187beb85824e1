import type { Said } from '../../assistantTypes';
import { timeBy } from '../../understanding/startIn';

const DAY_MS = 86_400_000;

/** A day that is over: "on Monday" or "on the 3rd" is the last one, unless it is so near that it may be meant as it is. */
export function dayPast({ text, language, now, zone }: Said, nearDays = 1): number {
  return Math.min(now, timeBy(now + nearDays * DAY_MS, text, language, now, zone)?.at ?? now);
}
