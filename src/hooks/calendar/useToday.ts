import { useSyncExternalStore } from 'react';
import { getMinuteOfDay, getTodayString } from '@/domain/calendar/dateKeys';
import { onAppActive } from '@/platform/appState';
import { eachMinute } from '@/platform/eachSecond';

/** The device's day; it changes at midnight, also while the screen is left open. */
export const useToday = (): string => useSyncExternalStore(onEachMinute, getTodayString);

/** Minutes after midnight. */
export const useMinuteOfDay = (): number => useSyncExternalStore(onEachMinute, getMinuteOfDay);

/** In the background the phone holds timers up. */
function onEachMinute(listener: () => void): () => void {
  const ends = [eachMinute(listener), onAppActive(listener)];
  return () => {
    for (const end of ends) end();
  };
}
