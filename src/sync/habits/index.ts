/**
 * All that screens need to change habits. These count taps, which add up instead of replacing each other. Each function
 * shows the change in `store/habits/habitList` and tells the service, and each answer, list, pull or live event comes
 * back through `takeInHabits`. A habit carries the check-ins of its last days, so its counts are made for whatever day
 * it is; `useHabitHeatmaps` joins them with the loaded histories. A tap says on which day it was made, and while one is on
 * its way the service's counts wait. A screen on which a habit can be checked in takes `useHabitCheckIn` with the
 * `HabitCheckInDialog`, which celebrate it and keep what is noted of it.
 */

export {
  decrementHabitLog,
  deleteHabitLog,
  listHabitLogEntries,
  logHabit,
  noteCheckIn,
  updateHabitLogNote,
} from './checkIns';
export { loadHabitHistories, loadHabitHistory } from './habitHistories';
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
export { findHabit } from './heldHabits';
export { getHabit, getHabits } from './loadHabits';
