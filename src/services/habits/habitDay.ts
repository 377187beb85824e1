import { formatHabitDayKey, type HabitDayKey, type HabitTimeConfig } from '@/domain/habits/habitDay';
import { clock } from '@/platform/clock';
import { useSettingsStore } from '@/store/shell/settings';

export {
  clampHabitDayStart,
  formatHabitDayKey,
  type HabitDayKey,
  type HabitTimeConfig,
} from '@/domain/habits/habitDay';

/** How the user's days lie just now. */
export function getHabitTimeConfig(): HabitTimeConfig {
  const { timezone, dayStartMinute } = useSettingsStore.getState().settings;
  return { timezone: timezone || 'Asia/Shanghai', dayStartMinute: dayStartMinute ?? 0 };
}

export function getCurrentHabitDayKey(): HabitDayKey {
  const { timezone, dayStartMinute } = getHabitTimeConfig();
  return formatHabitDayKey(clock.now(), timezone, dayStartMinute);
}
