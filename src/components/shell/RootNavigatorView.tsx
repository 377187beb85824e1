import { Stack, ThemeProvider } from 'expo-router';
import { useThemeContext } from '@/components/ui/theme';
import type { Translate } from '@/i18n';
import { lazyPart } from '@/platform/lazyPart';
import { navigationTheme } from './navigationTheme';
import { OfflineBanner } from './OfflineBanner';
import { OnceOpened } from './OnceOpened';
import { rootScreen } from './rootScreen';
import { rootStackOptions } from './rootStackOptions';
import type { UpdateDialogProps } from './UpdateDialogs';

const UpdateDialogs = lazyPart(async () => (await import('./UpdateDialogs')).UpdateDialogs);

interface Props extends UpdateDialogProps {
  t: Translate;
  locale: string;
}

/** The root stack with every screen's header, and the update dialogs over it. */
export function RootNavigatorView({ t, locale, ...updates }: Props) {
  const { colors, currentTheme } = useThemeContext();
  const look = { t, colors, dark: currentTheme === 'dark' };
  return (
    <ThemeProvider value={navigationTheme(colors, look.dark)}>
      <OfflineBanner>
        <Stack screenLayout={rootScreen} screenOptions={({ route }) => rootStackOptions(route.name, look)} />
      </OfflineBanner>
      <OnceOpened isOpen={updates.showUpdateDialog || updates.showAppUpdateDialog}>
        <UpdateDialogs t={t} locale={locale} {...updates} />
      </OnceOpened>
    </ThemeProvider>
  );
}
