import { clock } from '@/platform/clock';
import { appStorage } from '@/platform/storage';

const PREFIX = '@corvanta_cache:';
const DEFAULT_LIFETIME_MS = 300_000;

interface Entry<T> {
  data: T;
  timestamp: number;
  expiresIn: number;
}

/** Values that the device may forget. Nothing here fails: what can't be read is as good as not there. */
export const Cache = {
  set(key: string, data: unknown, expiresIn = DEFAULT_LIFETIME_MS): Promise<void> {
    const entry: Entry<unknown> = { data, timestamp: clock.now(), expiresIn };
    return attempt('set cache', () => appStorage.setItem(PREFIX + key, JSON.stringify(entry)));
  },

  async get<T>(key: string): Promise<T | null> {
    const data = await attempt('get cache', async () => {
      const text = await appStorage.getItem(PREFIX + key);
      if (!text) return null;
      const entry = JSON.parse(text) as Entry<T>;
      // The device's clock may have been set back meanwhile.
      if (Math.abs(clock.now() - entry.timestamp) <= entry.expiresIn) return entry.data;
      await appStorage.removeItem(PREFIX + key);
      return null;
    });
    return data ?? null;
  },

  remove(key: string): Promise<void> {
    return attempt('remove cache', () => appStorage.removeItem(PREFIX + key));
  },

  clearAll(): Promise<void> {
    return attempt('clear all cache', () => removeMatching(() => true));
  },

  async isValid(key: string): Promise<boolean> {
    return (await Cache.get(key)) !== null;
  },

  /** Removes the entries whose whole key matches; "*" stands for any run of characters. */
  invalidatePattern(pattern: string): Promise<void> {
    const parts = pattern.split('*').map((part) => part.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'));
    const whole = new RegExp(`^${parts.join('.*')}$`, 's');
    return attempt('invalidate pattern', () => removeMatching((key) => whole.test(key)));
  },
};

export async function invalidateFocusCaches(): Promise<void> {
  await Promise.all([
    Cache.invalidatePattern('aggregated_focus_stats_*'),
    Cache.invalidatePattern('focus_history_*'),
  ]);
}

async function removeMatching(matches: (key: string) => boolean): Promise<void> {
  const keys = await appStorage.getAllKeys();
  const removed = keys.filter((key) => key.startsWith(PREFIX) && matches(key.slice(PREFIX.length)));
  if (removed.length > 0) await appStorage.multiRemove(removed);
}

async function attempt<T>(what: string, work: () => Promise<T>): Promise<T | undefined> {
  try {
    return await work();
  } catch (error) {
    console.log(`[Cache] Failed to ${what}:`, error);
    return undefined;
  }
}
