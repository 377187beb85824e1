import type { Habit } from '@/domain/habits/habit';
import { withCheckIns } from '@/domain/habits/habitCounts';
import { mergedHabits, reconcileOrder, reorderedBy } from '@/domain/habits/habitList';
import { clock } from '@/platform/clock';
import { getCurrentHabitDayKey } from '@/services/habits/habitDay';
import { userStore } from '@/store/userStore';

interface HabitListData {
  /** The active habits in the order in which they are shown. */
  habits: Habit[];
  /** A list was set in this run. */
  isInitialized: boolean;
  /** The stored list has been read back. */
  hasHydrated: boolean;
  /** When pulled changes were last merged, in milliseconds. */
  lastSyncAt: number | null;
  /** An order that was made on this device and that no list of the service has shown yet. */
  pendingOrderIds: number[] | null;
}

interface HabitListActions {
  setInitialized(isInitialized: boolean): void;
  setHasHydrated(hasHydrated: boolean): void;
  updateLastSyncAt(): void;
  /** Replaces the list. One that is given as a list may confirm the order that the user has made. */
  setHabits(next: Habit[] | ((habits: Habit[]) => Habit[])): void;
  /** Puts the habit first. */
  addHabit(habit: Habit): void;
  updateHabit(id: number, changes: Partial<Habit>): void;
  removeHabit(id: number): void;
  /** Applies an order made by the user. */
  reorderHabits(ids: number[]): void;
  /** Records how today stands; without a count, a check-in adds one. */
  updateHabitCompletion(id: number, isCompletedToday: boolean, todayCount?: number | null): void;
  mergeIncrementalHabits(upserts: Habit[], deletedIds: (number | string)[]): void;
  clearAll(): void;
}

export type HabitListState = HabitListData & HabitListActions;

const initialState: HabitListData = {
  habits: [],
  isInitialized: false,
  hasHydrated: false,
  lastSyncAt: null,
  pendingOrderIds: null,
};

/** The device's copy of the user's active habits. */
export const useHabitListStore = userStore<HabitListState>(
  (set) => ({
    ...initialState,
    setInitialized: (isInitialized) => set({ isInitialized }),
    setHasHydrated: (hasHydrated) => set({ hasHydrated }),
    updateLastSyncAt: () => set({ lastSyncAt: clock.now() }),
    setHabits: (next) =>
      set(({ habits, pendingOrderIds }) => {
        const isList = typeof next !== 'function';
        return {
          ...reconcileOrder(isList ? next : next(habits), pendingOrderIds, isList),
          isInitialized: true,
        };
      }),
    addHabit: (habit) => set(({ habits }) => ({ habits: [habit, ...without(habits, habit.id)] })),
    updateHabit: (id, changes) =>
      set(({ habits }) => ({ habits: changed(habits, id, (habit) => ({ ...habit, ...changes })) })),
    removeHabit: (id) => set(({ habits }) => ({ habits: without(habits, id) })),
    reorderHabits: (ids) =>
      set((state) => {
        const habits = reorderedBy(state.habits, ids, timeNow());
        return { habits, pendingOrderIds: habits.map(({ id }) => id) };
      }),
    updateHabitCompletion: (id, isCompletedToday, todayCount) =>
      set(({ habits }) => ({
        habits: changed(habits, id, (habit) => completed(habit, isCompletedToday, todayCount)),
      })),
    mergeIncrementalHabits: (upserts, deletedIds) =>
      set(({ habits, pendingOrderIds }) =>
        reconcileOrder(mergedHabits(habits, upserts, deletedIds), pendingOrderIds, true),
      ),
    clearAll: () => set(initialState),
  }),
  { name: 'habit-list-store', fields: ['habits', 'lastSyncAt'] },
);

/** Whether the service has told them at some time: no habits then means that there are none. */
export const areHabitsKnown = ({ isInitialized, lastSyncAt }: HabitListState): boolean =>
  isInitialized || lastSyncAt !== null;

export const useHabits = (): Habit[] => useHabitListStore((state) => state.habits);

const { habits: _habits, ...rest } = useHabitListStore.getState();
const actions: HabitListActions = rest;

/** The same object each time; it does not subscribe. */
export const useHabitListActions = (): HabitListActions => actions;

function completed(habit: Habit, isCompletedToday: boolean, count: number | null | undefined): Habit {
  const now = timeNow();
  const change = count == null ? Number(isCompletedToday) : count - habit.todayCount;
  const counted = withCheckIns(habit, getCurrentHabitDayKey(), change);
  return { ...counted, isCompletedToday, updatedAt: now, clientUpdatedAt: now };
}

function changed(habits: Habit[], id: number, change: (habit: Habit) => Habit): Habit[] {
  return habits.some((habit) => habit.id === id)
    ? habits.map((habit) => (habit.id === id ? change(habit) : habit))
    : habits;
}

const without = (habits: Habit[], id: number) => habits.filter((habit) => habit.id !== id);
const timeNow = () => new Date(clock.now()).toISOString();
