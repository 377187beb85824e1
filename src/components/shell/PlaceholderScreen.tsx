import { Stack } from 'expo-router';
import { useThemeContext } from '@/components/ui/theme';
import type { MessageKey } from '@/i18n';
import { useLocalization } from './LocalizationProvider';
import { sharedHeader } from './rootStackOptions';
import { ScreenMessage } from './ScreenMessage';

/** A screen that is not built yet: its title and one honest line. */
export function PlaceholderScreen({ title }: { title: MessageKey }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <>
      <Stack.Screen options={{ ...sharedHeader(colors), headerShown: true, title: t(title) }} />
      <ScreenMessage doodle="sprout" title={t(title)} text={t('common.screen_not_built')} />
    </>
  );
}
