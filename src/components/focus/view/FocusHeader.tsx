import { router, Stack, useIsFocused } from 'expo-router';
import { useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Header, HeaderParts } from '@/components/ui/header';
import { AudioMenu } from '../AudioMenu';

interface Props {
  isShown: boolean;
  hasTarget: boolean;
  onEnterFullscreen: () => void;
}

export function FocusHeader({ isShown, hasTarget, onEnterFullscreen }: Props) {
  const { t } = useLocalization();
  const isFocused = useIsFocused();
  /** Until the first change the tab's own options do, and the screen opens without a second drawing of its stack. */
  const [isAsOpened, setIsAsOpened] = useState(true);
  if (isAsOpened && (hasTarget || !isShown)) setIsAsOpened(false);
  return (
    <>
      {isAsOpened ? null : (
        <Stack.Screen
          options={{
            headerShown: isShown,
            // On the full screen a phone may lie on its side, like a clock on the desk.
            orientation: isFocused && !isShown ? 'default' : 'portrait_up',
            title: t(hasTarget ? 'focus.current_task' : 'focus.title'),
          }}
        />
      )}
      <HeaderParts
        left={
          <Header.Button
            icon="line-chart"
            accessibilityLabel={t('focus.insights.title')}
            onPress={() => router.push('/data-insights')}
          />
        }
        right={<AudioMenu onEnterFullscreen={onEnterFullscreen} />}
      />
    </>
  );
}
