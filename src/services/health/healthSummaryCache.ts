import { type HealthSummary, ofLaterDay } from '@/domain/health/healthSummary';
import { appStorage } from '@/platform/storage';

/** Holds a single day. */
const KEY = 'health_summary_cache_v1';

interface CachedDay {
  date: string;
  summary: HealthSummary | null;
}

/** The day that the device has kept. */
export async function loadCachedDay(): Promise<CachedDay | null> {
  try {
    return JSON.parse((await appStorage.getItem(KEY)) || 'null');
  } catch {
    return null;
  }
}

/** What the device knows of a day, be it from an earlier one; null for a day before the one it has kept. */
export async function loadCachedHealthSummary(date: string): Promise<HealthSummary | null> {
  const day = await loadCachedDay();
  if (!day?.summary || day.date > date) return null;
  return day.date === date ? day.summary : ofLaterDay(day.summary);
}

export async function saveCachedHealthSummary(date: string, summary: HealthSummary): Promise<void> {
  try {
    await appStorage.setItem(KEY, JSON.stringify({ date, summary }));
  } catch {
    // It will be fetched again.
  }
}
