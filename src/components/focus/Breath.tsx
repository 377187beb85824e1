import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

/** Lies over the whole screen, and comes and goes: how the timer shows that it runs, also with less motion. */
export function Breath({ color }: { color: string }) {
  const opacity = useSharedValue(0);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    const tinted = withTiming(0.3, { duration: 3500, easing: BREATH, reduceMotion });
    opacity.set(withRepeat(tinted, -1, true, undefined, reduceMotion));
    return () => {
      cancelAnimation(opacity);
      opacity.set(0);
    };
  }, [isFocused, opacity]);
  const breath = useAnimatedStyle(() => ({ opacity: opacity.value }));
  return <Animated.View style={[styles.layer, { backgroundColor: color }, breath]} />;
}

const reduceMotion = ReduceMotion.Never;
const BREATH = Easing.inOut(Easing.sin);

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
