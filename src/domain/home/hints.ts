/** What is known of the last moods and cups of water. Times are milliseconds. */
export interface HintFacts {
  /** The start of the clock before the first log. */
  baselineAt: number | null;
  lastMoodLogAt: number | null;
  lastWaterLogAt: number | null;
  /** The device's day to which `waterMl` belongs. */
  waterDay: string | null;
  waterMl: number;
}

const HOUR_MS = 3_600_000;
const MOOD_REMIND_AFTER_MS = 6 * HOUR_MS;
const WATER_REMIND_AFTER_MS = 3 * HOUR_MS;
/** No look is further away. */
export const CHECK_AFTER_MS = HOUR_MS / 2;
const SECOND_MS = 1000;

/**
 * What is worth a reminder now: mood, water or both, each named with the time since which it is due, so that the next one
 * has another name. Without any, `checkIn` tells when to look again.
 */
export function statusPanelHint(
  facts: HintFacts,
  now: number,
  today: string,
  waterTarget: number,
): { hint: string } | { hint: null; checkIn: number } {
  const base = facts.baselineAt ?? now;
  const hasDrunk = facts.waterDay === today && facts.waterMl >= waterTarget;
  const due = [
    ['mood', (facts.lastMoodLogAt ?? base) + MOOD_REMIND_AFTER_MS],
    ['water', hasDrunk ? Number.POSITIVE_INFINITY : (facts.lastWaterLogAt ?? base) + WATER_REMIND_AFTER_MS],
  ] as const;
  const hint = due
    .filter(([, at]) => at <= now)
    .map(([name, at]) => `${name}:${at}`)
    .join('|');
  if (hint) return { hint };
  const next = Math.min(...due.map(([, at]) => at)) - now + SECOND_MS;
  return { hint: null, checkIn: Math.min(CHECK_AFTER_MS, Math.max(SECOND_MS, next)) };
}
