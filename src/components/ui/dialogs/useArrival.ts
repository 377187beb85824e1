import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { MOTION_DURATION, MOTION_EASING, useReduceMotion } from '@/components/ui/motion';

/** Lets a dialog's card grow to its full size as it comes, and back as it goes. */
export function useArrival(visible: boolean, smallest = 0.9) {
  const still = useReduceMotion();
  const shown = useSharedValue(0);
  useEffect(() => {
    const target = visible ? 1 : 0;
    const step = visible ? 'enter' : 'exit';
    const motion = { duration: MOTION_DURATION[step], easing: MOTION_EASING[step] };
    shown.set(still ? target : withTiming(target, motion));
  }, [visible, still, shown]);
  return useAnimatedStyle(() => ({
    opacity: shown.value,
    transform: [{ scale: smallest + (1 - smallest) * shown.value }],
  }));
}
