/**
 * What a session's note says after a device has written `now` where it had read `was`. What another device has written
 * meanwhile stays beside it; an app that doesn't tell what it had read replaces all.
 */
export function noteAfter(
  stored: string | null,
  was: string | null | undefined,
  now: string | null,
): string | null {
  if (was === undefined || !stored || stored === was) return now;
  if (was && stored.includes(was)) return stored.replace(was, () => now ?? '').trim();
  // A request that is repeated adds nothing.
  return !now || stored.includes(now) ? stored : `${stored}\n${now}`;
}
