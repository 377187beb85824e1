import { useEffect, useEffectEvent } from 'react';
import { Text } from 'react-native';
import Animated, {
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { clock } from '@/platform/clock';
import { celebrationStyles } from './celebrationStyles';

const SHOWN_MS = 1200;

/** A word of praise that rises and fades away. */
export function NiceText({ text, onComplete }: { text: string; onComplete: () => void }) {
  const rise = useSharedValue(0);
  const opacity = useSharedValue(1);
  const complete = useEffectEvent(onComplete);
  useEffect(() => {
    const motion = { duration: SHOWN_MS, easing: Easing.out(Easing.quad) };
    rise.set(withTiming(-20, motion));
    // Who wants no motion is praised, too.
    opacity.set(withTiming(0, { ...motion, reduceMotion: ReduceMotion.Never }));
    const timer = clock.setTimeout(() => complete(), SHOWN_MS);
    return () => clock.clearTimeout(timer);
  }, [rise, opacity]);
  const style = useAnimatedStyle(() => ({
    opacity: opacity.value,
    transform: [{ translateY: rise.value }],
  }));
  return (
    <Animated.View style={[celebrationStyles.niceContainer, style]}>
      <Text accessibilityLiveRegion="polite" style={celebrationStyles.niceText}>
        {text}
      </Text>
    </Animated.View>
  );
}
