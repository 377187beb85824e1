import { type ReactElement, useEffect } from 'react';
import Animated, { withSequence, withSpring, withTiming } from 'react-native-reanimated';
import { useLateValue } from '@/components/ui/motion/useLateValue';
import { subscribeTabPressIn, type VisibleTab } from './tabPressSignal';

interface Props {
  /** Whose press it answers; null for none. */
  tab: VisibleTab | null;
  children: ReactElement;
}

/** Lets a tab's icon shrink for a moment when the tab is pressed. */
export function PressSqueeze({ tab, children }: Props) {
  const [scale, scaleInUse] = useLateValue(1);
  useEffect(() => {
    if (!tab) return;
    return subscribeTabPressIn((pressedTab) => {
      if (pressedTab !== tab) return;
      scaleInUse().set(
        withSequence(
          withTiming(0.82, { duration: 90 }),
          withSpring(1, { damping: 10, stiffness: 320, mass: 0.7 }),
        ),
      );
    });
  }, [tab, scaleInUse]);
  return <Animated.View style={scale && { transform: [{ scale }] }}>{children}</Animated.View>;
}
