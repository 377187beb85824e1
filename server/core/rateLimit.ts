import { clock } from '../../src/platform/clock';
/** Answers 0 while a key stays within `max` uses per `windowMs`, else the seconds to wait. */
export function createRateLimit(max: number, windowMs: number): (key: string) => number {
  const uses = new Map<string, number[]>();
  return (key) => {
    const now = clock.now();
    for (const [other, times] of uses) if ((times.at(-1) ?? 0) <= now - windowMs) uses.delete(other);
    const recent = (uses.get(key) ?? []).filter((time) => time > now - windowMs);
    const first = recent[0];
    if (recent.length >= max && first !== undefined) return Math.ceil((first + windowMs - now) / 1000);
    uses.set(key, [...recent, now]);
    return 0;
  };
}
