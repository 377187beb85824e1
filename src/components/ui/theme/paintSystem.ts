import { setBackgroundColorAsync } from 'expo-system-ui';
import { Appearance } from 'react-native';
import type { ThemeColors, ThemeName } from './palettes';
import type { ThemeMode } from './useTheme';

/** Colours what lies behind the app, seen while the keyboard moves or a screen slides. */
export function paintSystem(_theme: ThemeName, colors: ThemeColors): void {
  setBackgroundColorAsync(colors.background).catch(() => undefined);
}

/** Has the system draw its alerts and menus in the app's theme. */
export function tellScheme(mode: ThemeMode): void {
  Appearance.setColorScheme(mode === 'system' ? 'unspecified' : mode);
}
