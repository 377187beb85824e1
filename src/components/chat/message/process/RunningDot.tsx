import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { useReduceMotion } from '@/components/ui/motion';

/** Beside what the assistant is doing right now. */
export function RunningDot({ color }: { color: string }) {
  const isFocused = useIsFocused();
  const isMoving = !useReduceMotion() && isFocused;
  const opacity = useSharedValue(1);

  useEffect(() => {
    if (!isMoving) return;
    opacity.set(withRepeat(withTiming(0.25, HALF), -1, true));
    return () => {
      cancelAnimation(opacity);
      opacity.set(1);
    };
  }, [isMoving, opacity]);

  const pulse = useAnimatedStyle(() => ({ opacity: opacity.value }));
  return <Animated.View style={[styles.dot, { backgroundColor: color }, pulse]} />;
}

const HALF = { duration: 700, easing: Easing.inOut(Easing.quad) };

const styles = StyleSheet.create({ dot: { width: 6, height: 6, marginHorizontal: 3, borderRadius: 3 } });
