import { useThemeContext } from '@/components/ui/theme';
import { DEFAULT_HABIT_COLOR, isHabitColor } from '@/domain/habits/habitForm';

/** A habit's colour as the ground of what belongs to it. */
export function useHabitTint(color: string): string {
  const { currentTheme } = useThemeContext();
  return `${isHabitColor(color) ? color : DEFAULT_HABIT_COLOR}${currentTheme === 'dark' ? '33' : '40'}`;
}
