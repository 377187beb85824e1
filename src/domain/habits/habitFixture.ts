import type { Habit } from './habit';
import { buildNewHabit } from './localHabit';

/** A habit of the service for tests. */
export const makeHabit = (fields: Partial<Habit> = {}): Habit => ({
  ...buildNewHabit({ title: 'A habit' }, { id: 1, now: '2026-05-10T08:00:00.000Z' }),
  _isOptimistic: undefined,
  ...fields,
});
