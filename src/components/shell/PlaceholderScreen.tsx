import { Stack, useRoute, useSegments } from 'expo-router';
import { useThemeContext } from '@/components/ui/theme';
import { isTabRootSegments } from '@/domain/shell/launchTab';
import type { MessageKey } from '@/i18n';
import { useLocalization } from './LocalizationProvider';
import { rootStackOptions, sharedHeader } from './rootStackOptions';
import { ScreenMessage } from './ScreenMessage';

/** A screen that is not built yet: its title and one honest line. */
export function PlaceholderScreen({ title }: { title: MessageKey }) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const { name } = useRoute();
  const isTabRoot = isTabRootSegments(useSegments());
  // Also where the screen will bring a header of its own, or none.
  const header = {
    ...sharedHeader(colors),
    ...rootStackOptions(name, { t, colors, dark: currentTheme === 'dark' }),
    ...(isTabRoot && { headerLeft: undefined }),
  };
  return (
    <>
      <Stack.Screen options={{ ...header, headerShown: true, title: t(title) }} />
      <ScreenMessage doodle="sprout" title={t(title)} text={t('common.screen_not_built')} />
    </>
  );
}
