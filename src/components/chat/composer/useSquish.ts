import {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { useReduceMotion } from '@/components/ui/motion';

/** Lets the row give way a little when it is touched. */
export function useSquish() {
  const isStill = useReduceMotion();
  const squish = useSharedValue(0);
  const style = useAnimatedStyle(() => ({
    transform: [{ scaleX: 1 + 0.03 * squish.value }, { scaleY: 1 - 0.1 * squish.value }],
  }));
  const press = () => {
    if (isStill) return;
    const back = withSpring(0, { damping: 9, stiffness: 320, mass: 0.8 });
    squish.set(withSequence(withTiming(1, { duration: 90 }), back));
  };
  return { style, press };
}
