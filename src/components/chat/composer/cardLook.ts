import { StyleSheet } from 'react-native';
import type { ThemeColors, ThemeName } from '@/components/ui/theme';

/** A card that floats over the messages: a shadow lifts it, or a line where a shadow would not be seen. */
export const cardLook = (colors: ThemeColors, theme: ThemeName) => ({
  backgroundColor: colors.card.background,
  ...(theme === 'dark'
    ? { borderWidth: StyleSheet.hairlineWidth, borderColor: colors.card.border }
    : { boxShadow: '0 2px 12px rgba(17, 24, 39, 0.08)' }),
});
