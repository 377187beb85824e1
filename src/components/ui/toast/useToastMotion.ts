import { useEffect, useEffectEvent, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { MOTION_DURATION, MOTION_EASING, springOf, useReduceMotion } from '@/components/ui/motion';
import { clock } from '@/platform/clock';

/** How far and how fast a finger must go to send the card away. */
const FAR = 40;
const FAST_PER_SECOND = 350;
const OUT_OF_SIGHT = 220;
const ABOVE = -100;

interface ToastTimes {
  duration: number;
  shownAt?: number;
  arrivedAt?: number;
  onClose: () => void;
}

/** Brings a toast's card down, lets a finger drag it away, and closes it when its time is up. */
export function useToastMotion({ duration, shownAt, arrivedAt, onClose }: ToastTimes) {
  const still = useReduceMotion();
  const [builtAt] = useState(() => clock.now());
  // On another layer it goes on from where it was.
  const [way] = useState(() => Math.min(1, (builtAt - (arrivedAt ?? builtAt)) / MOTION_DURATION.enter));
  const opacity = useSharedValue(MOTION_EASING.enter(way));
  const slide = useSharedValue(still ? 0 : ABOVE * (1 - MOTION_EASING.enter(way)));
  const drag = useSharedValue(0);
  /** The text that was swiped away, by its time. */
  const [swiped, setSwiped] = useState<number | null>(null);
  const since = shownAt ?? builtAt;

  const comeDown = useEffectEvent((from: number) => {
    const enter = { duration: MOTION_DURATION.enter * (1 - from), easing: MOTION_EASING.enter };
    slide.set(withTiming(0, enter));
    opacity.set(withTiming(1, enter));
  });
  useEffect(() => {
    if (way < 1) comeDown(way);
  }, [way]);

  const close = useEffectEvent(onClose);
  useEffect(() => {
    const timer = clock.setTimeout(() => close(), since + duration - clock.now());
    return () => clock.clearTimeout(timer);
  }, [since, duration]);

  const goneWith = useEffectEvent((text: number) => {
    if (text === since) return onClose();
    // Meanwhile the card got another text, which nobody has sent away.
    drag.set(0);
    slide.set(still ? 0 : ABOVE);
    comeDown(0);
  });
  useEffect(() => {
    if (swiped !== null) goneWith(swiped);
  }, [swiped]);

  const gesture = Gesture.Pan()
    .activeOffsetY([-5, 5])
    .onUpdate((event) => {
      drag.set(event.translationY);
    })
    .onEnd((event) => {
      const leaves = Math.abs(event.translationY) > FAR || Math.abs(event.velocityY) > FAST_PER_SECOND;
      if (!leaves) {
        drag.set(withSpring(0, springOf(100, 8)));
        return;
      }
      const exit = { duration: MOTION_DURATION.exit, easing: MOTION_EASING.exit };
      opacity.set(withTiming(0, exit));
      drag.set(
        withTiming(event.translationY < 0 ? -OUT_OF_SIGHT : OUT_OF_SIGHT, exit, () =>
          scheduleOnRN(setSwiped, since),
        ),
      );
    });

  const motion = useAnimatedStyle(() => ({
    opacity: opacity.value,
    transform: [{ translateY: slide.value + drag.value }],
  }));
  return { gesture, motion };
}
