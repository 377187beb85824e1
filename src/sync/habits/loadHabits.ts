import type { Habit } from '@/domain/habits/habit';
import { getServerTimestamp } from '@/domain/records/changeTimes';
import { onSignOutWipe } from '@/services/auth/signOutWipe';
import { habitApi } from '@/services/habits/habitApi';
import { useHabitListStore } from '@/store/habits/habitList';
import { whenReadBack } from '@/sync/readBack';
import { takeInHabitList, takeInHabits } from './heldHabits';

let running: Promise<Habit[]> | null = null;

/**
 * Brings the list of active habits from the service into the store; a failure is thrown and changes nothing. Whoever
 * asks meanwhile shares the answer.
 */
export function getHabits(): Promise<Habit[]> {
  if (running) return running;
  const load = loadList().finally(() => {
    if (running === load) running = null;
  });
  running = load;
  return load;
}

async function loadList(): Promise<Habit[]> {
  // What is read back while the service answers would seem to be newer than the answer.
  await whenReadBack(useHabitListStore);
  const { habits: whenAsked } = useHabitListStore.getState();
  takeInHabitList(await habitApi.list(), whenAsked);
  return useHabitListStore.getState().habits;
}

/** One habit from the service, also an archived one; an active one goes into the list. */
export async function getHabit(habitId: number): Promise<Habit> {
  const habit = await habitApi.get(habitId);
  takeInHabits([habit]);
  return useHabitListStore.getState().habits.find(({ id }) => id === habitId) ?? habit;
}

/** Takes in habits that were pulled; `isWhole` when they are all that the service holds. */
export async function mergeHabits(
  updated: (Habit | null)[],
  deletedIds: (number | string)[],
  isWhole: boolean,
): Promise<void> {
  await whenReadBack(useHabitListStore);
  const habits = updated.filter((habit) => habit !== null);
  if (isWhole) takeInHabitList(habits, heldAtLatestOf(habits));
  else takeInHabits(habits, { deletedIds });
  useHabitListStore.getState().updateLastSyncAt();
}

// An answer to a user who has left is none for the next one.
onSignOutWipe(() => {
  running = null;
});

/** What the device may have held when it asked: what came later is newer than all that the answer names. */
function heldAtLatestOf(answer: Habit[]): Habit[] {
  const { habits } = useHabitListStore.getState();
  if (answer.length === 0) return habits;
  const latest = Math.max(...answer.map(getServerTimestamp));
  return habits.filter((habit) => getServerTimestamp(habit) <= latest);
}
