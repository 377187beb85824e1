import type { Habit } from '@/domain/habits/habit';
import type { HabitUpdateEvent } from '@/domain/socket/protocol';
import { onAppActive } from '@/platform/appState';
import { eachMinute } from '@/platform/eachSecond';
import { websocketService } from '@/services/socket/websocketService';
import { useHabitListStore } from '@/store/habits/habitList';
import { useSettingsStore } from '@/store/shell/settings';
import { whenReadBack } from '@/sync/readBack';
import { recountHabits, takeInHabits } from './heldHabits';
import { restoreUnsentHabits } from './unsentHabits';

/** Keeps the habits right whoever changes them, and starts their counts anew when another day begins. */
export function followHabits(): () => void {
  const endings = [
    websocketService.onHabitUpdate(takeNews),
    // In the background the phone holds timers up.
    eachMinute(recountHabits),
    onAppActive(recountHabits),
    useSettingsStore.subscribe(({ settings }, before) => {
      if (settings !== before.settings) recountHabits();
    }),
  ];
  void whenReadBack(useHabitListStore).then(() => {
    recountHabits();
    void restoreUnsentHabits();
  });
  return () => {
    for (const end of endings) end();
  };
}

async function takeNews({ payload: { event, habit, habitId } }: HabitUpdateEvent): Promise<void> {
  await whenReadBack(useHabitListStore);
  if (event === 'deleted' && habitId) takeInHabits([], { deletedIds: [habitId] });
  else if (habit?.title) takeInHabits([habit as Habit]);
}
