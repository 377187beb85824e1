import { setBackgroundColorAsync } from 'expo-system-ui';
import type { ThemeColors, ThemeName } from './palettes';

/** Colours what lies behind the app, seen while the keyboard moves or a screen slides. */
export function paintSystem(_theme: ThemeName, colors: ThemeColors): void {
  setBackgroundColorAsync(colors.background).catch(() => undefined);
}
