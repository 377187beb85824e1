export {
  decrementHabitLog,
  deleteHabitLog,
  listHabitLogEntries,
  logHabit,
  noteCheckIn,
  updateHabitLogNote,
} from './checkIns';
export { getAllHabitsStats, getHabitStats } from './habitHistories';
export { currentHabitId } from './habitIds';
export {
  archiveHabit,
  createHabit,
  deleteHabit,
  getArchivedHabits,
  reorderHabits,
  unarchiveHabit,
  updateHabit,
} from './habitOperations';
export { getHabit, getHabits } from './loadHabits';
