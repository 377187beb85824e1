import { useAnimatedStyle, withSequence } from 'react-native-reanimated';
import { ALWAYS } from './presets';
import { popIn, springs, useEntering } from './useEntering';

/** For the blocks of a grid with three in a row, which burst out of one point and stay a little apart. */
export function useBlockExplosionAnimation(isActive: boolean, index: number) {
  const column = index % 3;
  const row = Math.floor(index / 3);
  const way = { start: 0, delay: 300 + 50 * index };
  const x = useEntering(isActive, { ...way, rest: (column - 1) * 2, by: springs.bouncy });
  const y = useEntering(isActive, { ...way, rest: (row - 1) * 2, by: springs.bouncy });
  const scale = useEntering(isActive, { ...way, rest: 0.85 + 0.1 * column, by: burst });
  const opacity = useEntering(isActive, { ...way, rest: 1, by: popIn });
  return useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));
}

const burst = (rest: number) => withSequence(ALWAYS.reduceMotion, springs.snappy(1.2), springs.gentle(rest));
