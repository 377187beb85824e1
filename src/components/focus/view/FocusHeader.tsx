import { router, Stack, useIsFocused } from 'expo-router';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Header } from '@/components/ui/header';
import { AudioMenu } from '../AudioMenu';

interface Props {
  isShown: boolean;
  hasTarget: boolean;
  onEnterFullscreen: () => void;
}

export function FocusHeader({ isShown, hasTarget, onEnterFullscreen }: Props) {
  const { t } = useLocalization();
  const isFocused = useIsFocused();
  return (
    <Stack.Screen
      options={{
        headerShown: isShown,
        // On the full screen a phone may lie on its side, like a clock on the desk.
        orientation: isFocused && !isShown ? 'default' : 'portrait_up',
        title: t(hasTarget ? 'focus.current_task' : 'focus.title'),
        headerLeft: () => (
          <Header.Button
            icon="line-chart"
            accessibilityLabel={t('focus.insights.title')}
            onPress={() => router.push('/data-insights')}
          />
        ),
        headerRight: () => <AudioMenu onEnterFullscreen={onEnterFullscreen} />,
      }}
    />
  );
}
