import { DarkTheme, DefaultTheme, type Theme } from 'expo-router';
import type { ThemeColors } from '@/components/ui/theme';

type Fonts = Theme['fonts'];

/** Texts of the navigators then look like all others: in the platform's own font. */
const font = (fontWeight: Fonts['regular']['fontWeight']) =>
  ({ fontFamily: undefined, fontWeight }) as unknown as Fonts['regular'];

const fonts: Fonts = { regular: font('400'), medium: font('500'), bold: font('600'), heavy: font('700') };

/** The colours that navigators draw by themselves: behind screens that slide in, and in unstyled headers. */
export function navigationTheme(colors: ThemeColors, dark: boolean): Theme {
  const base = dark ? DarkTheme : DefaultTheme;
  return {
    dark,
    fonts,
    colors: {
      ...base.colors,
      primary: colors.primary,
      background: colors.background,
      card: colors.background,
      text: colors.text,
      border: colors.border,
      notification: colors.status.error,
    },
  };
}
