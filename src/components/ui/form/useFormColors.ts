import { useThemeContext, withAlpha } from '@/components/ui/theme';

interface FormColors {
  isDark: boolean;
  card: string;
  well: string;
  ink: string;
  inkText: string;
  outline: string;
}

/** The colours of a form's cards and of what lies in them. */
export function useFormColors(): FormColors {
  const { colors, currentTheme } = useThemeContext();
  return {
    isDark: currentTheme === 'dark',
    card: colors.card.background,
    well: withAlpha(colors.text, 0x0a),
    ink: colors.button.ink,
    inkText: '#FFFFFF',
    outline: withAlpha(colors.text, 0x26),
  };
}
