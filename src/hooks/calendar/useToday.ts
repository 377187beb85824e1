import { useSyncExternalStore } from 'react';
import { getMinuteOfDay, getTodayString } from '@/domain/calendar/dateKeys';
import { onAppActive } from '@/platform/appState';
import { clock } from '@/platform/clock';
import { eachMinute } from '@/platform/eachSecond';

/** The device's day; it changes at midnight, also while the screen is left open. */
export const useToday = (): string => useSyncExternalStore(onEachMinute, getTodayString);

/** Minutes after midnight. */
export const useMinuteOfDay = (): number => useSyncExternalStore(onEachMinute, getMinuteOfDay);

/** The full hours since midnight. */
export const useHour = (): number =>
  useSyncExternalStore(onEachMinute, () => Math.floor(getMinuteOfDay() / 60));

/** Now, to the minute: for ages, which grow while a screen is left open. */
export const useMinute = (): number =>
  useSyncExternalStore(onEachMinute, () => Math.floor(clock.now() / 60_000) * 60_000);

/** Each row of a list may listen, so all share one timer. In the background the phone holds timers up. */
export function onEachMinute(listener: () => void): () => void {
  if (listeners.size === 0) ends = [eachMinute(tellAll), onAppActive(tellAll)];
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
    if (listeners.size === 0) for (const end of ends) end();
  };
}

const listeners = new Set<() => void>();
let ends: (() => void)[] = [];

function tellAll(): void {
  for (const listener of listeners) listener();
}
