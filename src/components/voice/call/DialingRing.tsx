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

const WAVE = { duration: 1600, easing: Easing.out(Easing.quad) };

/** Goes out from the companion's picture as long as nobody has answered. */
export function DialingRing() {
  const still = useReduceMotion();
  const way = useSharedValue(0);
  useEffect(() => {
    if (!still) way.set(withRepeat(withTiming(1, WAVE), -1));
    return () => cancelAnimation(way);
  }, [still, way]);
  const wave = useAnimatedStyle(() => ({
    opacity: 0.6 * (1 - way.get()),
    transform: [{ scale: 1 + 0.45 * way.get() }],
  }));
  return <Animated.View style={[StyleSheet.absoluteFill, styles.ring, wave]} />;
}

const styles = StyleSheet.create({ ring: { borderRadius: 24, backgroundColor: 'rgba(255,255,255,0.35)' } });
