import type { ReactElement } from 'react';
import Animated, { FadeInUp } from 'react-native-reanimated';

interface Props {
  /** Milliseconds, as `duration`. */
  delay?: number;
  duration: number;
  children: ReactElement;
}

/** Lets a part of the first screen fade in. */
export const RiseIn = ({ delay = 0, duration, children }: Props) => (
  <Animated.View entering={FadeInUp.delay(delay).duration(duration)}>{children}</Animated.View>
);
