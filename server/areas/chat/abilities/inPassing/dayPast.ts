import type { Said } from '../../assistantTypes';
import { readTime } from '../../understanding/readTime';

const DAY_MS = 86_400_000;

/** A day that is over: "on Monday" is the last one, as long as it isn't so near that it may be meant as it is. */
export function dayPast({ text, language, now, zone }: Said, nearDays = 1): number {
  const asked = readTime(text, language, now, zone)?.at ?? now;
  return Math.min(now, asked > now + nearDays * DAY_MS ? asked - 7 * DAY_MS : asked);
}
