import type { Habit } from '@/domain/habits/habit';
import { countedFor } from '@/domain/habits/habitCounts';
import { sortedHabits } from '@/domain/habits/habitList';
import { getClientTimestamp, getServerTimestamp } from '@/domain/records/changeTimes';
import { listAfterAnswer } from '@/domain/records/completeAnswer';
import { onSignOutWipe } from '@/services/auth/signOutWipe';
import { getCurrentHabitDayKey } from '@/services/habits/habitDay';
import { useHabitListStore } from '@/store/habitList';
import { isGone, noteGone } from './goneHabits';
import { keepDaysOf } from './habitHistories';
import { adoptHabitId } from './habitIds';
import { type HabitTap, hasTapsWaiting, waiting } from './habitQueue';

// What the service says of habits comes in here, whichever way: as a list, a pull, a live event or an answer.

/** What it has said of habits whose counts wait, because it does not know all taps on them yet. */
const untilTapsEnd = new Map<number, Habit>();

/**
 * Takes in habits of which something has changed; of two versions the later one stays. `tap` is the one that the
 * service has answered with it.
 */
export function takeInHabits(
  served: readonly Habit[],
  { deletedIds = [], tap }: { deletedIds?: readonly (number | string)[]; tap?: HabitTap } = {},
): void {
  const news = prepared(served, tap);
  const { habits, mergeIncrementalHabits } = useHabitListStore.getState();
  keepDaysOf(habits);
  const archived = served.filter(({ archivedAt }) => archivedAt).map(({ id }) => id);
  mergeIncrementalHabits(news, [...deletedIds, ...archived]);
}

/** Takes in the complete list, asked for when the device held `whenAsked`. */
export function takeInHabitList(served: readonly Habit[], whenAsked: readonly Habit[]): void {
  const news = prepared(served);
  const { habits, setHabits } = useHabitListStore.getState();
  keepDaysOf(habits);
  setHabits(sortedHabits(listAfterAnswer(news, whenAsked, habits, (_, habit) => habit)));
}

/** Takes a habit off the screens at once; no late answer brings it back. */
export function dropHabit(id: number): void {
  noteGone(id);
  useHabitListStore.getState().removeHabit(id);
}

/** Counts the habits for the current day. */
export function recountHabits(): void {
  const { habits } = useHabitListStore.getState();
  const today = getCurrentHabitDayKey();
  const counted = habits.map((habit) => countedFor(habit, today));
  if (counted.some((habit, index) => habit !== habits[index]))
    useHabitListStore.setState({ habits: counted });
}

function prepared(served: readonly Habit[], tap?: HabitTap): Habit[] {
  for (const { id, localId } of served) if (localId && findHabit(localId)) adoptHabitId(localId, id);
  const today = getCurrentHabitDayKey();
  return served.flatMap((answer) => {
    const held = findHabit(answer.id);
    const known = untilTapsEnd.get(answer.id);
    const habit = getServerTimestamp(known) > getServerTimestamp(answer) && known ? known : answer;
    if (isGone(habit) || getServerTimestamp(habit) < getServerTimestamp(held)) return [];
    return [countedFor(underOwnChanges(habit, held, tap), today)];
  });
}

/** What the user has done here and the service does not know yet stands over what it says. */
function underOwnChanges(habit: Habit, held: Habit | undefined, tap?: HabitTap): Habit {
  const edits = waiting('habit_update').filter(({ id }) => id === habit.id);
  // The list drops what seems to be older than its own copy; the service's stamps have decided that already.
  const changedAt = Math.max(getClientTimestamp(habit), getClientTimestamp(held));
  const clientUpdatedAt = new Date(changedAt).toISOString();
  const ours: Habit = Object.assign({ ...habit, clientUpdatedAt }, ...edits.map(({ data }) => data));
  if (hasTapsWaiting(habit.id, tap)) {
    untilTapsEnd.set(habit.id, habit);
    return { ...ours, recentDays: held?.recentDays ?? habit.recentDays, _taps: held?._taps };
  }
  untilTapsEnd.delete(habit.id);
  return ours;
}

export const findHabit = (id: number): Habit | undefined =>
  useHabitListStore.getState().habits.find((habit) => habit.id === id);

onSignOutWipe(() => untilTapsEnd.clear());
