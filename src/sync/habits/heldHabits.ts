import type { Habit } from '@/domain/habits/habit';
import { countedFor } from '@/domain/habits/habitCounts';
import { sortedHabits } from '@/domain/habits/habitList';
import { getClientTimestamp, getServerTimestamp } from '@/domain/records/changeTimes';
import { listAfterAnswer } from '@/domain/records/completeAnswer';
import { onSignOutWipe } from '@/services/auth/signOutWipe';
import { getCurrentHabitDayKey } from '@/services/habits/habitDay';
import { useHabitListStore } from '@/store/habits/habitList';
import { isGone, noteGone } from './goneHabits';
import { keepDaysOf } from './habitHistories';
import { adoptHabitId } from './habitIds';
import { hasTapsWaiting, isHabitWaiting, waiting } from './habitQueue';

// What the service says of habits comes in here, whichever way: as a list, a pull, a live event or an answer.

/** After a crash the stored queue may still hold a tap that the service has long counted. */
const REMEMBERED_TAPS = 10;

/** What it has said of habits whose counts wait, because it does not know all taps on them yet. */
const untilTapsEnd = new Map<number, Habit>();

/**
 * Takes in habits of which something has changed; of two versions the later one stays. `answered` is the
 * queued change that the service has just done: it counts as no longer waiting.
 */
export function takeInHabits(
  served: readonly Habit[],
  { deletedIds = [], answered }: { deletedIds?: readonly (number | string)[]; answered?: object } = {},
): void {
  const news = prepared(served, answered);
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

function prepared(served: readonly Habit[], answered?: object): Habit[] {
  for (const { id, localId } of served) {
    // The answer to a creation may be lost, or later than the news of it.
    if (localId && (findHabit(localId) || isHabitWaiting(localId))) adoptHabitId(localId, id);
  }
  const today = getCurrentHabitDayKey();
  return served.flatMap((answer) => {
    const held = findHabit(answer.id);
    const known = untilTapsEnd.get(answer.id);
    const habit = getServerTimestamp(known) > getServerTimestamp(answer) && known ? known : answer;
    if (isGone(habit) || getServerTimestamp(habit) < getServerTimestamp(held)) return [];
    const news = countedFor(underOwnChanges(habit, held, answered), today);
    // What has not changed stays the same object, which is neither drawn nor written again.
    return [held && JSON.stringify(held) === JSON.stringify(news) ? held : news];
  });
}

/** What the user has done here and the service does not know yet stands over what it says. */
function underOwnChanges(habit: Habit, held: Habit | undefined, answered?: object): Habit {
  const edits = waiting('habit_update').filter((edit) => edit.id === habit.id && edit !== answered);
  // The list drops what seems to be older than its own copy; the service's stamps have decided that already.
  const changedAt = Math.max(getClientTimestamp(habit), getClientTimestamp(held));
  const clientUpdatedAt = new Date(changedAt).toISOString();
  const ours: Habit = Object.assign({ ...habit, clientUpdatedAt }, ...edits.map(({ data }) => data));
  if (hasTapsWaiting(habit.id, answered)) {
    untilTapsEnd.set(habit.id, habit);
    return { ...ours, recentDays: held?.recentDays ?? habit.recentDays, _taps: (held ?? habit)._taps };
  }
  untilTapsEnd.delete(habit.id);
  const taps = held?._taps?.slice(-REMEMBERED_TAPS).map((one) => ({ ...one, isKnown: true }));
  return taps ? { ...ours, _taps: taps } : ours;
}

export const findHabit = (id: number): Habit | undefined =>
  useHabitListStore.getState().habits.find((habit) => habit.id === id);

onSignOutWipe(() => untilTapsEnd.clear());
