import type { HabitFigures, HabitHeatmap } from '@/domain/habits/habit';
import { formatHabitDayKey, type HabitDayKey, type HabitTimeConfig } from '@/domain/habits/habitDay';
import { heatmapFigures } from '@/domain/habits/habitStats';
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

/** What a heatmap amounts to today. */
export const calculateStatsFromHeatmap = (heatmap: HabitHeatmap): HabitFigures =>
  heatmapFigures(heatmap, getCurrentHabitDayKey());
