import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { useAuthState } from '@/hooks/account/useAuthState';
import { clock } from '@/platform/clock';
import { paintSystem, tellScheme } from './paintSystem';
import { THEME_PALETTES, type ThemeColors } from './palettes';
import { SystemBars } from './SystemBars';
import { type ThemeMode, type ThemeState, useTheme } from './useTheme';

export interface ThemeContextValue extends ThemeState {
  colors: ThemeColors;
  /** For a moment after each change, while the switches that change it rest. */
  isTransitioning: boolean;
}

const TRANSITION_MS = 300;

const ThemeContext = createContext<ThemeContextValue | null>(null);

/** Gives every screen its colours, and the phone's own parts the matching look. */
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
  // The login looks as the phone does, whatever the user before has chosen.
  const { isAuthenticated, isLoading } = useAuthState();
  const scheme = isAuthenticated ? theme.themeMode : 'system';
  useEffect(() => {
    if (!isLoading) tellScheme(scheme);
  }, [isLoading, scheme]);

  return (
    <ThemeContext value={{ ...theme, colors, isTransitioning, setTheme }}>
      <SystemBars over={theme.currentTheme} />
      {children}
    </ThemeContext>
  );
}

export function useThemeContext(): ThemeContextValue {
  const value = useContext(ThemeContext);
  if (!value) throw new Error('useThemeContext must be used within a ThemeProvider');
  return value;
}
