import { useAnimatedStyle } from 'react-native-reanimated';
import { getHeatmapDominoDelay } from './scatter';
import { popIn, springs, useEntering } from './useEntering';

/** For the cells of a heat map, which pop up one after the other. */
export function useHeatmapDominoAnimation(isActive: boolean, index: number, total: number) {
  const delay = getHeatmapDominoDelay(index, total) + 200;
  const opacity = useEntering(isActive, { start: 0, rest: 1, delay, by: popIn });
  const scale = useEntering(isActive, { start: 0, rest: 1, delay, by: springs.snappy });
  return useAnimatedStyle(() => ({ opacity: opacity.get(), transform: [{ scale: scale.get() }] }));
}
