import { clock } from '../../src/platform/clock';

/**
 * Answers 0 until a key has used `max` within `windowMs`, then the seconds to wait. A use counts one, or its amount: of these
 * the last may go beyond, and 0 only asks.
 */
export function createRateLimit(max: number, windowMs: number): (key: string, amount?: number) => number {
  const uses = new Map<string, { time: number; amount: number }[]>();
  return (key, amount = 1) => {
    const now = clock.now();
    // The key that was used last stands last.
    for (const [other, past] of uses) {
      if ((past.at(-1)?.time ?? 0) > now - windowMs) break;
      uses.delete(other);
    }
    const recent = (uses.get(key) ?? []).filter(({ time }) => time > now - windowMs);
    const used = recent.reduce((sum, use) => sum + use.amount, 0);
    const [first] = recent;
    if (first && used >= max) return Math.ceil((first.time + windowMs - now) / 1000);
    if (amount === 0) return 0;
    uses.delete(key);
    uses.set(key, [...recent, { time: now, amount }]);
    return 0;
  };
}
