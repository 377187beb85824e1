import { StyleSheet } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

/** A ring that flies off a box in the moment in which it is ticked. */
export function TickBurst({ progress, color }: { progress: SharedValue<number>; color: string }) {
  const motion = useAnimatedStyle(() => ({
    opacity: 0.7 * (1 - progress.value),
    transform: [{ scale: interpolate(progress.value, [0, 1], [0.8, 2]) }],
  }));
  return <Animated.View style={[styles.ring, { borderColor: color }, motion]} />;
}

const styles = StyleSheet.create({
  ring: {
    position: 'absolute',
    width: 24,
    height: 24,
    borderRadius: 12,
    borderWidth: 2,
    pointerEvents: 'none',
  },
});
