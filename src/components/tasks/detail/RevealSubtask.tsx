import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { MOTION_SPRING } from '@/components/ui/motion';
import { RADIUS, SPACE, useThemeContext } from '@/components/ui/theme';

interface Props {
  /** Counts at the row's first drawing alone. */
  reveal: boolean;
  index: number;
  children: ReactNode;
}

/** Steps that the assistant has just made come in one after the other, each with a soft glow. */
export function RevealSubtask({ reveal, index, children }: Props) {
  const [isRevealed] = useState(reveal);
  return isRevealed ? <Revealed index={index}>{children}</Revealed> : children;
}

function Revealed({ index, children }: Omit<Props, 'reveal'>) {
  const { colors } = useThemeContext();
  const way = useSharedValue(0);
  const glow = useSharedValue(0);
  const [delay] = useState(Math.min(80 * index, 800));
  useEffect(() => {
    way.set(withDelay(delay, withSpring(1, MOTION_SPRING.expand)));
    glow.set(
      withDelay(
        delay + 140,
        withSequence(
          withTiming(1, { duration: 220, easing: Easing.out(Easing.cubic) }),
          withTiming(0, { duration: 700, easing: Easing.inOut(Easing.cubic) }),
        ),
      ),
    );
  }, [way, glow, delay]);
  const arrival = useAnimatedStyle(() => ({
    opacity: Math.min(1, Math.max(0, way.get() / 0.6)),
    transform: [{ translateY: 18 * (1 - way.get()) }, { scale: 0.95 + 0.05 * way.get() }],
  }));
  const shine = useAnimatedStyle(() => ({ opacity: 0.16 * glow.get() }));
  return (
    <Animated.View style={arrival}>
      {children}
      <Animated.View style={[styles.glow, { backgroundColor: colors.button.primary }, shine]} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  glow: {
    ...StyleSheet.absoluteFill,
    bottom: SPACE.xs,
    pointerEvents: 'none',
    borderRadius: RADIUS.small,
  },
});
