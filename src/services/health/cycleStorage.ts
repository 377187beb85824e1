import { addDaysToKey } from '@/domain/calendar/dateKeys';
import {
  type CycleSettings,
  DEFAULT_PERIOD_LENGTH,
  isDayKey,
  NO_CYCLE,
  sanitizeCycleSettings,
} from '@/domain/health/cycle';
import { appStorage } from '@/platform/storage';

const KEY = 'cycle_data_v2';
/** How older versions of the app kept it: first the last period alone, then all its days. */
const OLDEST_KEY = 'cycle_settings_v1';
const OLD_KEY = 'cycle_data_v1';

/** The device's copy; an empty record when it has none that can be read. */
export async function loadCycle(): Promise<CycleSettings> {
  try {
    const text = await appStorage.getItem(KEY);
    if (text) return sanitizeCycleSettings(JSON.parse(text));
    const older = await loadOlder();
    if (!older) return NO_CYCLE;
    await appStorage.setItem(KEY, JSON.stringify(older));
    void appStorage.multiRemove([OLD_KEY, OLDEST_KEY]);
    return older;
  } catch {
    return NO_CYCLE;
  }
}

export async function saveCycle(record: CycleSettings): Promise<void> {
  try {
    await appStorage.setItem(KEY, JSON.stringify(record));
  } catch {
    // The service has it.
  }
}

async function loadOlder(): Promise<CycleSettings | null> {
  const old = JSON.parse((await appStorage.getItem(OLD_KEY)) || 'null');
  if (old) return withPeriod(old, Array.isArray(old.periodDays) ? old.periodDays : []);
  const oldest = JSON.parse((await appStorage.getItem(OLDEST_KEY)) || 'null');
  if (!isDayKey(oldest?.lastPeriodStart)) return null;
  const { periodLength } = sanitizeCycleSettings({
    periodLength: oldest.periodLength ?? DEFAULT_PERIOD_LENGTH,
  });
  const days = Array.from({ length: periodLength }, (_, day) => addDaysToKey(oldest.lastPeriodStart, day));
  return withPeriod(oldest, days);
}

const withPeriod = (lengths: object, days: unknown[]): CycleSettings =>
  sanitizeCycleSettings({
    ...lengths,
    days: Object.fromEntries(days.filter(isDayKey).map((day) => [day, { flow: 'unspecified' }])),
  });
