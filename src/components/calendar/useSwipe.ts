import { Gesture } from 'react-native-gesture-handler';
import { type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { noClickOfDrag } from '@/components/ui/list';

interface SwipeRules {
  /** From here on the finger means a swipe, unless it goes up or down. */
  begins: number;
  /** So far it turns the page while it is still moving; left out, it never does. */
  turns?: number;
  /** So far it has to have gone when it lets go. */
  counts: number;
  /** Comes along with the finger until the page turns, or goes back. */
  shift?: SharedValue<number>;
}

/** The page is heavier than the finger. */
const DRAG = 0.6;

/** A sideways swipe that turns one page, whatever its length: 1 is the next one, -1 the one before. */
export function useSwipe(rules: SwipeRules, onTurn: (by: number) => void) {
  const { begins, turns = Number.POSITIVE_INFINITY, counts, shift } = rules;
  const hasTurned = useSharedValue(false);
  const steep = begins / 1.5;
  return Gesture.Pan()
    .activeOffsetX([-begins, begins])
    .failOffsetY([-steep, steep])
    .onStart(() => {
      hasTurned.set(false);
      scheduleOnRN(noClickOfDrag);
    })
    .onUpdate(({ translationX }) => {
      if (hasTurned.get()) return;
      shift?.set((translationX - Math.sign(translationX) * begins) * DRAG);
      if (Math.abs(translationX) < turns) return;
      hasTurned.set(true);
      scheduleOnRN(onTurn, translationX < 0 ? 1 : -1);
    })
    .onEnd(({ translationX }) => {
      if (hasTurned.get() || Math.abs(translationX) < counts) return;
      hasTurned.set(true);
      scheduleOnRN(onTurn, translationX < 0 ? 1 : -1);
    })
    .onFinalize(() => {
      if (!hasTurned.get()) shift?.set(withTiming(0));
    });
}
