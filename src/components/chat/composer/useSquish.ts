import { withSequence, withSpring, withTiming } from 'react-native-reanimated';
import { useLateValue, useReduceMotion } from '@/components/ui/motion';

/** Lets the row give way a little when it is touched. */
export function useSquish() {
  const isStill = useReduceMotion();
  const [scaleX, scaleXInUse] = useLateValue(1);
  const [scaleY, scaleYInUse] = useLateValue(1);
  const press = () => {
    if (isStill) return;
    scaleXInUse().set(to(1.03));
    scaleYInUse().set(to(0.9));
  };
  return { style: scaleX && scaleY && { transform: [{ scaleX }, { scaleY }] }, press };
}

/** There and back. */
const to = (scale: number) =>
  withSequence(withTiming(scale, { duration: 90 }), withSpring(1, { damping: 9, stiffness: 320, mass: 0.8 }));
