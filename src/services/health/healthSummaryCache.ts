import { type HealthSummary, ofLaterDay } from '@/domain/health/healthSummary';
import { appStorage, readRecordNow } from '@/platform/storage';

/** Holds a single day. */
const KEY = 'health_summary_cache_v1';

interface CachedDay {
  date: string;
  summary: HealthSummary | null;
}

/** The day that the device has kept. */
export async function loadCachedDay(): Promise<CachedDay | null> {
  return parse(await appStorage.getItem(KEY).catch(() => null));
}

/** What the device knows of a day, be it from an earlier one; null for a day before the one it has kept. */
export async function loadCachedHealthSummary(date: string): Promise<HealthSummary | null> {
  return toldOf(date, await loadCachedDay());
}

/** The same in the middle of a render; undefined in a browser, which can't do that. */
export function readCachedHealthSummary(date: string): HealthSummary | null | undefined {
  const text = readRecordNow(KEY);
  return text === undefined ? undefined : toldOf(date, parse(text));
}

export async function saveCachedHealthSummary(date: string, summary: HealthSummary): Promise<void> {
  try {
    await appStorage.setItem(KEY, JSON.stringify({ date, summary }));
  } catch {
    // It will be fetched again.
  }
}

function parse(text: string | null): CachedDay | null {
  try {
    return JSON.parse(text || 'null');
  } catch {
    return null;
  }
}

function toldOf(date: string, day: CachedDay | null): HealthSummary | null {
  if (!day?.summary || day.date > date) return null;
  return day.date === date ? day.summary : ofLaterDay(day.summary);
}
