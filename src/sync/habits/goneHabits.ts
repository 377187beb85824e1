import type { Habit } from '@/domain/habits/habit';
import { getServerTimestamp } from '@/domain/records/changeTimes';
import { onSignOutWipe } from '@/services/auth/signOutWipe';
import { waiting } from './habitQueue';

/** Habits that were deleted or archived here, with the service's time of that: a later version was restored since. */
const goneSince = new Map<number, number>();

/** An answer that was under way still names the habit; until its leaving is confirmed, every answer may. */
export function noteGone(id: number, archived?: Habit | null): void {
  goneSince.set(id, archived ? getServerTimestamp(archived) : Number.POSITIVE_INFINITY);
}

export const noteStays = (id: number): boolean => goneSince.delete(id);

export const isGone = (habit: Habit): boolean =>
  !!habit.archivedAt ||
  getServerTimestamp(habit) <= (goneSince.get(habit.id) ?? -1) ||
  waiting('habit_delete').some(({ id }) => id === habit.id);

onSignOutWipe(() => goneSince.clear());
