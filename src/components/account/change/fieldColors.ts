import type { ThemeColors } from '@/components/ui/theme';
import type { FieldColors } from '../FloatingInput';

/** A floating field in the app's theme; the sign-in has a palette of its own. */
export const fieldColors = (colors: ThemeColors): FieldColors => ({
  text: colors.text,
  resting: colors.textSecondary,
  focused: colors.tint,
  border: colors.card.border,
  background: colors.card.background,
});
