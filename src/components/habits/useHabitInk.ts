import { useThemeContext } from '@/components/ui/theme';
import { readableUnderWhite } from '@/domain/chat/readableFill';

/** A habit's colour for words on a light ground, where most of them would be too pale to read. */
export function useHabitInk(color: string): string {
  const { currentTheme } = useThemeContext();
  return currentTheme === 'dark' ? color : readableUnderWhite(color);
}
