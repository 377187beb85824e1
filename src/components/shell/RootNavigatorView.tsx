import { Stack, ThemeProvider } from 'expo-router';
import { useThemeContext } from '@/components/ui/theme';
import type { Translate } from '@/i18n';
import { navigationTheme } from './navigationTheme';
import { OfflineBanner } from './OfflineBanner';
import { rootScreen } from './rootScreen';
import { rootStackOptions } from './rootStackOptions';

/** The root stack with every screen's header. */
export function RootNavigatorView({ t }: { t: Translate }) {
  const { colors, currentTheme } = useThemeContext();
  const look = { t, colors, dark: currentTheme === 'dark' };
  return (
    <ThemeProvider value={navigationTheme(colors, look.dark)}>
      <OfflineBanner>
        <Stack screenLayout={rootScreen} screenOptions={({ route }) => rootStackOptions(route.name, look)} />
      </OfflineBanner>
    </ThemeProvider>
  );
}
