/*
 * Draws one bar whose height follows its entry in the shared levels, without a new render for each
 * change.
 */
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

interface WaveBarProps {
  index: number;
  /** Of all bars, from 0 to 1. */
  levels: SharedValue<number[]>;
  color: string;
  width: number;
  spacing: number;
  minHeight: number;
  maxHeight: number;
}

export function WaveBar({ index, levels, color, width, spacing, minHeight, maxHeight }: WaveBarProps) {
  // Level 0.5 between 8 and 28 gives 18; an index without a level counts as 0 and gives minHeight.
  const height = useAnimatedStyle(() => ({
    height: minHeight + (levels.value[index] ?? 0) * (maxHeight - minHeight),
  }));
  const look = { width, marginHorizontal: spacing / 2, borderRadius: width / 2, backgroundColor: color };
  return <Animated.View style={[look, height]} />;
}
