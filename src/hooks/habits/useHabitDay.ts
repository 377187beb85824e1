import { useSyncExternalStore } from 'react';
import type { HabitDayKey } from '@/domain/habits/habitDay';
import { onAppActive } from '@/platform/appState';
import { eachMinute } from '@/platform/eachSecond';
import { getCurrentHabitDayKey } from '@/services/habits/habitDay';
import { useSettingsStore } from '@/store/shell/settings';

/** The user's habit day; it changes while the screen is left open, too. */
export const useHabitDay = (): HabitDayKey => useSyncExternalStore(onMoment, getCurrentHabitDayKey);

function onMoment(listener: () => void): () => void {
  const ends = [eachMinute(listener), onAppActive(listener), useSettingsStore.subscribe(listener)];
  return () => {
    for (const end of ends) end();
  };
}
