import { StatusBar } from 'expo-status-bar';
import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { clock } from '@/platform/clock';
import { paintSystem } from './paintSystem';
import { THEME_PALETTES, type ThemeColors } from './palettes';
import { type ThemeMode, type ThemeState, useTheme } from './useTheme';

export interface ThemeContextValue extends ThemeState {
  colors: ThemeColors;
  /** For a moment after each change, while the switches that change it rest. */
  isTransitioning: boolean;
}

const TRANSITION_MS = 300;

const ThemeContext = createContext<ThemeContextValue | null>(null);

/** Gives every screen its colours and the phone's status bar the matching style. */
export function ThemeProvider({ children }: { children: ReactNode }) {
  const { setTheme: storeTheme, ...theme } = useTheme();
  const [isTransitioning, setTransitioning] = useState(false);
  const colors = THEME_PALETTES[theme.currentTheme] ?? THEME_PALETTES.light;

  const setTheme = (mode: ThemeMode) => {
    setTransitioning(true);
    storeTheme(mode);
    clock.setTimeout(() => setTransitioning(false), TRANSITION_MS);
  };

  useEffect(() => paintSystem(theme.currentTheme, colors), [theme.currentTheme, colors]);

  return (
    <ThemeContext value={{ ...theme, colors, isTransitioning, setTheme }}>
      <StatusBar style={theme.currentTheme === 'dark' ? 'light' : 'dark'} />
      {children}
    </ThemeContext>
  );
}

export function useThemeContext(): ThemeContextValue {
  const value = useContext(ThemeContext);
  if (!value) throw new Error('useThemeContext must be used within a ThemeProvider');
  return value;
}
