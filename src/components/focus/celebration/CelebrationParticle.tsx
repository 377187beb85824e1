import { useEffect } from 'react';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { celebrationStyles, PARTICLE_COLORS } from './celebrationStyles';

/** One of the dots that leave a row when its box is ticked. */
export function CelebrationParticle({ index, delay }: { index: number; delay: number }) {
  const flown = useSharedValue(0);
  useEffect(() => {
    flown.set(withDelay(delay, withTiming(1, { duration: 800, easing: Easing.out(Easing.quad) })));
  }, [flown, delay]);
  const style = useAnimatedStyle(() => ({
    opacity: 1 - flown.value,
    transform: [{ translateY: -30 * flown.value }, { scale: 1 - flown.value / 2 }],
  }));
  const look = { left: `${5 + 15 * index}%`, backgroundColor: PARTICLE_COLORS[index] } as const;
  return <Animated.View style={[celebrationStyles.particle, look, style]} />;
}
