import { useSyncExternalStore } from 'react';
import { type UserClock, userClockAt } from '@/domain/time/dayStart';
import { getUserTimezone } from '@/domain/time/userTimezone';
import { clock } from '@/platform/clock';
import { useSettingsStore } from '@/store/shell/settings';
import { onEachMinute } from './useToday';

// Tasks go by the user's zone and day-start minute, wherever the device is; `useToday` is the device's own day.

/** What the user's clock shows, to the minute. */
export const useUserClock = (): UserClock => useSyncExternalStore(onChange, readUserClock);

/** The date of the user's current day. */
export const useUserDay = (): string => useSyncExternalStore(onChange, () => readUserClock().today);

/** The same object for all that ask within a minute. */
export function readUserClock(): UserClock {
  const { dayStartMinute } = useSettingsStore.getState().settings;
  const minute = Math.floor(clock.now() / MINUTE_MS);
  const key = `${minute} ${getUserTimezone()} ${dayStartMinute}`;
  if (held?.key !== key) {
    held = { key, time: userClockAt(minute * MINUTE_MS, getUserTimezone(), dayStartMinute) };
  }
  return held.time;
}

const MINUTE_MS = 60_000;
let held: { key: string; time: UserClock } | null = null;

function onChange(listener: () => void): () => void {
  const ends = [onEachMinute(listener), useSettingsStore.subscribe(listener)];
  return () => {
    for (const end of ends) end();
  };
}
