import { type RefObject, useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import {
  Easing,
  type SharedValue,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { useReduceMotion } from '@/components/ui/motion';
import { clock } from '@/platform/clock';
import { impact } from '@/platform/haptics';
import type { CupPreset } from './cups';

/** One cup at a time is under way. */
export interface PourMotion {
  /** Where it flies, from its place. */
  x: SharedValue<number>;
  y: SharedValue<number>;
  /** In degrees. */
  tilt: SharedValue<number>;
  /** How much of its water has left it, from 0 to 1. */
  drained: SharedValue<number>;
  /** How strong the stream is, from 0 to 1. */
  stream: SharedValue<number>;
}

const WHOLE_MS = 1950;
const { quad, cubic, out, in: into, inOut } = Easing;

/** Lets a cup fly to the glass, pour its water and come back; a tap meanwhile does nothing. */
export function usePour(glass: RefObject<View | null>, onPour: (cup: CupPreset) => void) {
  const still = useReduceMotion();
  const [pouring, setPouring] = useState<number | null>(null);
  const isBusy = useRef(false);
  const timer = useRef<ReturnType<typeof clock.setTimeout> | null>(null);
  const motion: PourMotion = {
    x: useSharedValue(0),
    y: useSharedValue(0),
    tilt: useSharedValue(0),
    drained: useSharedValue(0),
    stream: useSharedValue(0),
  };
  useEffect(() => () => clock.clearTimeout(timer.current), []);

  async function pour(cup: CupPreset, index: number, place: View | null): Promise<void> {
    if (isBusy.current) return;
    isBusy.current = true;
    impact('light');
    onPour(cup);
    // A timer ends it, whatever the phone makes of the motion.
    timer.current = clock.setTimeout(
      () => {
        isBusy.current = false;
        motion.drained.set(0);
        setPouring(null);
      },
      still ? 0 : WHOLE_MS,
    );
    if (still) return;
    setPouring(index);
    const [from, to] = await Promise.all([placeOf(place), placeOf(glass.current)]);
    const [x, y] =
      from && to
        ? [to.x + to.width / 2 - from.x - from.width / 2, to.y + 16 - from.y - from.height / 2]
        : [-90, -(52 * index + 10)];
    fly(motion.x, x);
    fly(motion.y, y);
    motion.tilt.set(
      withDelay(
        600,
        withSequence(
          withTiming(-125, { duration: 750, easing: inOut(quad) }),
          withDelay(100, withTiming(0, { duration: 280, easing: out(quad) })),
        ),
      ),
    );
    motion.drained.set(withDelay(800, withTiming(1, { duration: 650, easing: into(quad) })));
    motion.stream.set(
      withDelay(
        750,
        withSequence(
          withTiming(1, { duration: 180, easing: out(quad) }),
          withDelay(320, withTiming(0, { duration: 220, easing: into(quad) })),
        ),
      ),
    );
  }
  return { pour, pouring, motion };
}

/** There, and back once it is empty. */
function fly(value: SharedValue<number>, offset: number): void {
  value.set(
    withSequence(
      withTiming(offset, { duration: 600, easing: out(cubic) }),
      withDelay(910, withTiming(0, { duration: 420, easing: inOut(quad) })),
    ),
  );
}

interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Null for what is not laid out; some platforms never answer then. */
function placeOf(view: View | null): Promise<Box | null> {
  return new Promise((resolve) => {
    if (!view) return resolve(null);
    clock.setTimeout(() => resolve(null), 50);
    view.measureInWindow((x, y, width, height) => resolve(width > 0 ? { x, y, width, height } : null));
  });
}
