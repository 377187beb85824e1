import { useState } from 'react';
import { useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { MOTION_DURATION, springOf } from '@/components/ui/motion';

/** Whether the menu is there, and how far it is open. */
export function useAttachmentMenu() {
  const [isShown, setIsShown] = useState(false);
  const openness = useSharedValue(0);
  return {
    isShown,
    openness,
    open() {
      setIsShown(true);
      openness.set(withSpring(1, springOf(200, 18)));
    },
    close() {
      openness.set(
        withTiming(0, { duration: MOTION_DURATION.fast }, (finished) => {
          if (finished) scheduleOnRN(setIsShown, false);
        }),
      );
    },
  };
}
