import { useColorScheme } from 'react-native';
import { useSetThemeMode, useSettingsHasHydrated, useThemeMode } from '@/store/shell/settings';
import type { ThemeName } from './palettes';

export type ThemeMode = ThemeName | 'system';

export interface ThemeState {
  /** What the user chose. */
  themeMode: ThemeMode;
  /** What that means right now. */
  currentTheme: ThemeName;
  setTheme: (mode: ThemeMode) => void;
  /** Until the stored choice has been read back. */
  isLoading: boolean;
}

/** The chosen theme, following the device's light or dark scheme where the user left it to the system. */
export function useTheme(): ThemeState {
  const themeMode = readMode(useThemeMode());
  const deviceScheme = useColorScheme();
  const setTheme = useSetThemeMode();
  const isLoading = !useSettingsHasHydrated();
  return { themeMode, currentTheme: resolveTheme(themeMode, deviceScheme), setTheme, isLoading };
}

function resolveTheme(mode: ThemeMode, deviceScheme: string | null | undefined): ThemeName {
  if (mode !== 'system') return mode;
  return deviceScheme === 'dark' ? 'dark' : 'light';
}

/** Stored settings may be damaged, or come from an app that had other themes. */
function readMode(stored: unknown): ThemeMode {
  return stored === 'dark' || stored === 'system' ? stored : 'light';
}
