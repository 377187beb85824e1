import { Gesture } from 'react-native-gesture-handler';
import { type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { noClickOfDrag } from '@/components/ui/list';

/** Ways in pixels from where the finger came down. */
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
  const from = useSharedValue(0);
  const steep = begins / 1.5;
  return Gesture.Pan()
    .activeOffsetX([-begins, begins])
    .failOffsetY([-steep, steep])
    .onBegin(({ absoluteX }) => from.set(absoluteX))
    .onStart(() => {
      hasTurned.set(false);
      scheduleOnRN(noClickOfDrag);
    })
    .onUpdate(({ absoluteX, translationX }) => {
      if (hasTurned.get()) return;
      // The translation only begins once the finger means a swipe, so the page doesn't jump then.
      shift?.set(translationX * DRAG);
      const way = absoluteX - from.get();
      if (Math.abs(way) < turns) return;
      hasTurned.set(true);
      scheduleOnRN(onTurn, way < 0 ? 1 : -1);
    })
    .onEnd(({ absoluteX }) => {
      const way = absoluteX - from.get();
      if (hasTurned.get() || Math.abs(way) < counts) return;
      hasTurned.set(true);
      scheduleOnRN(onTurn, way < 0 ? 1 : -1);
    })
    .onFinalize(() => {
      if (!hasTurned.get()) shift?.set(withTiming(0));
    });
}
