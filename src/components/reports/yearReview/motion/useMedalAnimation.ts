import { useAnimatedStyle, withSequence, withTiming } from 'react-native-reanimated';
import { ALWAYS, MEDAL_ROTATION } from './presets';
import { fadeIn, springs, useEntering } from './useEntering';

/** For a medal, which spins in and swells for a moment. */
export function useMedalAnimation(isActive: boolean) {
  const opacity = useEntering(isActive, { start: 0, rest: 1, delay: 200, by: fadeIn });
  const scale = useEntering(isActive, { start: 0.3, rest: 1, delay: 200, by: swell });
  const rotate = useEntering(isActive, {
    start: 0,
    rest: MEDAL_ROTATION.targetRotation,
    delay: 300,
    by: spin,
  });
  return useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ rotate: `${rotate.get()}deg` }, { scale: scale.get() }],
  }));
}

const swell = (rest: number) => withSequence(ALWAYS.reduceMotion, springs.bouncy(1.15), springs.gentle(rest));
const spin = (rest: number) => withTiming(rest, { duration: MEDAL_ROTATION.duration, ...ALWAYS });
