import { useEffect, useMemo, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { MOTION_DURATION, MOTION_EASING } from '@/components/ui/motion';
import { noClickOfDrag } from './noClickOfDrag';

export interface SlidingRecord {
  /** Whose row it is: a list uses its rows again for other records, and another one's row begins shut. */
  rowKey?: string | number;
  /** Gets what shuts this row, which stays the same function as long as the row is there. */
  onWillOpen?: (close: () => void) => void;
  /** Whenever it is shut again, for whatever reason. */
  onDidClose?: (close: () => void) => void;
}

interface SlideOptions extends SlidingRecord {
  /** Of the buttons. */
  width: number;
  /** How far the row slides. */
  room: number;
}

const BEGINS = 8;
const OPENS_AFTER = 32;
/** Of the way that a finger would go on in a second. */
const TOSS = 0.05;
const NEVER = 10_000;
const SETTLING = { duration: MOTION_DURATION.exit, easing: MOTION_EASING.enter };

/** Lets a finger slide a row to the left, and keeps it there once it went far enough. */
export function useSlide({ rowKey, width, room, onWillOpen, onDidClose }: SlideOptions) {
  const x = useSharedValue(0);
  const start = useSharedValue(0);
  const [isShut, setIsShut] = useState(true);
  const [close] = useState(() => () => {
    x.set(
      withTiming(0, SETTLING, (isDone) => {
        if (isDone) scheduleOnRN(setIsShut, true);
      }),
    );
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies(rowKey): another record's row begins shut.
  useEffect(() => {
    if (isShut) return;
    return () => {
      x.set(0);
      setIsShut(true);
      onDidClose?.(close);
    };
  }, [isShut, rowKey, onDidClose, close, x]);

  const threshold = Math.min(OPENS_AFTER, width / 2);
  // A new one is handed to the second thread as a whole, so it is made only for what it hangs on.
  const gesture = useMemo(() => {
    const begin = () => {
      noClickOfDrag();
      setIsShut(false);
    };
    const willOpen = () => onWillOpen?.(close);
    return Gesture.Pan()
      .activeOffsetX([-BEGINS, isShut ? NEVER : BEGINS])
      .failOffsetY([-BEGINS, BEGINS])
      .onStart(() => {
        start.set(x.get());
        scheduleOnRN(begin);
      })
      .onUpdate(({ translationX }) => {
        x.set(Math.min(0, Math.max(-room, start.get() + translationX)));
      })
      .onEnd(({ translationX, velocityX }) => {
        const way = translationX + TOSS * velocityX;
        const opens = start.get() === 0 ? way < -threshold : way < threshold;
        if (opens) scheduleOnRN(willOpen);
        x.set(
          withTiming(opens ? -room : 0, SETTLING, (isDone) => {
            if (isDone && !opens) scheduleOnRN(setIsShut, true);
          }),
        );
      });
  }, [isShut, room, threshold, onWillOpen, close, start, x]);
  const motion = useAnimatedStyle(() => ({ transform: [{ translateX: x.get() }] }));
  return { gesture, motion, isShut, close };
}
