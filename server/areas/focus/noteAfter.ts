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
  const lines = `\n${stored}\n`;
  // A note may begin like another one, which stays as it is.
  if (was && lines.includes(`\n${was}\n`))
    return lines.replace(`\n${was}\n`, () => (now ? `\n${now}\n` : '\n')).trim();
  // A request that is repeated adds nothing.
  return !now || lines.includes(`\n${now}\n`) ? stored : `${stored}\n${now}`;
}
