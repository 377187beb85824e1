import { useState } from 'react';
import { withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { MOTION_DURATION, springOf, useLateValue } from '@/components/ui/motion';

/** How far the menu is open; null while it isn't there. */
export function useAttachmentMenu() {
  const [isShown, setIsShown] = useState(false);
  const [openness, opennessInUse] = useLateValue(0);
  return {
    openness: isShown ? openness : null,
    open() {
      setIsShown(true);
      opennessInUse().set(withSpring(1, springOf(200, 18)));
    },
    close() {
      openness?.set(
        withTiming(0, { duration: MOTION_DURATION.fast }, (finished) => {
          if (finished) scheduleOnRN(setIsShown, false);
        }),
      );
    },
  };
}
