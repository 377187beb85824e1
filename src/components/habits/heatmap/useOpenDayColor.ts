import { useThemeContext, withAlpha } from '@/components/ui/theme';

/** Of days without a check-in: a breath of ink, which can be seen on white and on a habit's own tint. */
export function useOpenDayColor(): string {
  const { colors, currentTheme } = useThemeContext();
  return withAlpha(colors.text, currentTheme === 'dark' ? 0x1f : 0x12);
}
