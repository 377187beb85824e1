import { useEffect } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import {
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';
import { MOTION_EASING, MOTION_SPRING } from '@/components/ui/motion';
import { isThrown } from '@/domain/home/cardSize';

const FLIGHT_MS = 180;
const ENTRANCE = { duration: 260, easing: MOTION_EASING.enter };
const MOST_DEGREES = 14;

export type CardSwipe = ReturnType<typeof useCardSwipe>;

/** The card follows the finger on the second thread, on a screen of that width. Pushed far enough it flies off; each new card comes from below. */
export function useCardSwipe(cardId: string, width: number, onThrown: () => void) {
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const arrival = useSharedValue(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies(cardId): each card makes its own entrance.
  useEffect(() => {
    scheduleOnUI(() => {
      x.set(0);
      y.set(0);
      arrival.set(0);
      arrival.set(withTiming(1, ENTRANCE));
    });
  }, [cardId, x, y, arrival]);

  const gesture = Gesture.Pan()
    .minDistance(6)
    .onUpdate(({ translationX, translationY }) => {
      x.set(translationX);
      y.set(translationY);
    })
    .onEnd(({ translationX, translationY }, hasEnded) => {
      // The phone may take a touch away.
      if (!hasEnded || !isThrown(translationX, translationY, width)) {
        springBack(x, y);
        return;
      }
      y.set(withTiming(translationY * 1.2, { duration: FLIGHT_MS }));
      x.set(
        withTiming((translationX < 0 ? -1 : 1) * width * 1.2, { duration: FLIGHT_MS }, (hasArrived) => {
          if (hasArrived) scheduleOnRN(onThrown);
        }),
      );
    });

  const style = useAnimatedStyle(() => {
    // At the first drawing each reading waits for the second thread.
    const aside = x.get();
    const there = arrival.get();
    return {
      opacity: there,
      transform: [
        { translateX: aside },
        { translateY: y.get() + (1 - there) * 24 },
        { rotate: `${interpolate(aside, [-width, width], [-MOST_DEGREES, MOST_DEGREES], 'clamp')}deg` },
        { scale: 0.9 + there * 0.1 },
      ],
    };
  });
  return { gesture, style, bringBack: () => springBack(x, y), ask: onThrown };
}

function springBack(x: SharedValue<number>, y: SharedValue<number>): void {
  'worklet';
  x.set(withSpring(0, MOTION_SPRING.expand));
  y.set(withSpring(0, MOTION_SPRING.expand));
}
