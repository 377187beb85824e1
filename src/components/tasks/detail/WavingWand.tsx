import { useEffect } from 'react';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { DoodleIcon } from '@/components/ui/doodles';

/** Rocks for as long as the assistant is at work. */
export function WavingWand({ dark }: { dark: boolean }) {
  const angle = useSharedValue(0);
  useEffect(() => {
    const leg = { duration: 420, easing: Easing.inOut(Easing.sin) };
    angle.set(withRepeat(withSequence(withTiming(-14, leg), withTiming(14, leg)), -1, true));
    return () => cancelAnimation(angle);
  }, [angle]);
  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.get()}deg` }] }));
  return (
    <Animated.View style={turned}>
      <DoodleIcon name="sparkle" size={30} dark={dark} />
    </Animated.View>
  );
}
