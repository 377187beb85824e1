// HabitIcon and DoodleBattery are imported from their files: the start does without them.
export type { DoodleName } from '@/domain/vocabulary';
export { DoodleIcon } from './DoodleIcon';
export { DOODLE_COLORS, DOODLE_INK, doodleLevelColor } from './doodleColors';
export { loadDrawings } from './useDrawing';
