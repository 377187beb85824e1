import { useSyncExternalStore } from 'react';
import { getMinuteOfDay, getTodayString } from '@/domain/calendar/dateKeys';
import { onAppActive } from '@/platform/appState';
import { clock } from '@/platform/clock';
import { eachMinute } from '@/platform/eachSecond';

/** The device's day; it changes at midnight, also while the screen is left open. */
export const useToday = (): string => useSyncExternalStore(onEachMinute, dayOfThisMinute);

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

/** React asks several times for each drawing of each part that shows the day, and a local date is slow on a phone. */
function dayOfThisMinute(): string {
  const minute = Math.floor(clock.now() / 60_000);
  if (known.minute !== minute) known = { minute, day: getTodayString() };
  return known.day;
}

let known = { minute: Number.NaN, day: '' };

function tellAll(): void {
  // The phone may have come into another zone meanwhile.
  known.minute = Number.NaN;
  for (const listener of listeners) listener();
}
