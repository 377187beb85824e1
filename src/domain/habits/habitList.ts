import { getClientTimestamp } from '@/domain/records/changeTimes';
import { byAge } from '@/domain/records/sortedBy';
import type { Habit } from './habit';

type PendingOrder = readonly number[] | null;

/** A list of the user's habits, and an order of it that no list of the service has shown yet. */
interface OrderedHabits {
  habits: Habit[];
  pendingOrderIds: number[] | null;
}

/**
 * A list from the service that shows the user's order confirms it; until then the order is laid over every list.
 * `canConfirm` is false for a list that was made on this device.
 */
export function reconcileOrder(
  habits: Habit[],
  pendingOrderIds: number[] | null,
  canConfirm: boolean,
): OrderedHabits {
  if (!pendingOrderIds || (canConfirm && showsOrder(habits, pendingOrderIds))) {
    return { habits, pendingOrderIds: null };
  }
  const sorted = inOrder(habits, pendingOrderIds);
  return {
    habits: sorted.map((habit, sortOrder) =>
      habit.sortOrder === sortOrder ? habit : { ...habit, sortOrder },
    ),
    pendingOrderIds,
  };
}

/** Applies an order that the user has made now; habits that it does not name follow as they are. */
export function reorderedBy(habits: readonly Habit[], ids: readonly number[], now: string): Habit[] {
  return inOrder(habits, ids).map((habit) => {
    const sortOrder = ids.indexOf(habit.id);
    if (sortOrder < 0) return habit;
    // What was changed under a fast clock keeps its time, or the next edit would seem older than that.
    const changedAt = new Date(Math.max(Date.parse(now), getClientTimestamp(habit))).toISOString();
    return { ...habit, sortOrder, updatedAt: changedAt, clientUpdatedAt: changedAt };
  });
}

/** Brings pulled changes into the list: of two copies the one with the last change on a device stays. */
export function mergedHabits(
  held: readonly Habit[],
  upserts: readonly Habit[],
  deletedIds: readonly (number | string)[],
): Habit[] {
  const deleted = new Set(deletedIds.map(Number));
  const habits = new Map(held.filter(({ id }) => !deleted.has(id)).map((habit) => [habit.id, habit]));
  for (const habit of upserts) {
    if (getClientTimestamp(habits.get(habit.id)) > getClientTimestamp(habit)) continue;
    habits.delete(habit.id);
    habits.set(habit.id, habit);
  }
  return sortedHabits([...habits.values()]);
}

/** The user's own order; among equal places the newest stands first, as in the service's lists. */
export const sortedHabits = (habits: readonly Habit[]): Habit[] =>
  [...habits].sort((a, b) => (a.sortOrder ?? 0) - (b.sortOrder ?? 0) || byAge(b, a));

function showsOrder(habits: readonly Habit[], order: PendingOrder & object): boolean {
  const named = new Set(order);
  const shown = habits.filter(({ id }) => named.has(id));
  return shown.length === order.length && shown.every(({ id }, place) => id === order[place]);
}

function inOrder(habits: readonly Habit[], ids: readonly number[]): Habit[] {
  const rest = new Map(habits.map((habit) => [habit.id, habit]));
  const first: Habit[] = [];
  for (const id of ids) {
    const habit = rest.get(id);
    if (habit) first.push(habit);
    rest.delete(id);
  }
  return [...first, ...rest.values()];
}
