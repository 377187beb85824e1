export type { DoodleName } from '@/domain/vocabulary';
export { DoodleBattery, type DoodleBatteryProps } from './DoodleBattery';
export { DoodleIcon, type DoodleIconProps } from './DoodleIcon';
export { DOODLE_COLORS, DOODLE_INK, doodleLevelColor } from './doodleColors';
export { HabitIcon, type HabitIconProps } from './HabitIcon';
export { loadDrawings } from './useDrawing';
