import { useEffect } from 'react';
import { type SharedValue, useSharedValue, withDelay, withSpring, withTiming } from 'react-native-reanimated';
import { ALWAYS, SPRING_CONFIG, TIMING_CONFIG } from './presets';

interface Way {
  start: number;
  rest: number;
  delay: number;
  /** Makes the animation to the rest. */
  by: (rest: number) => number;
  /** Each new way begins at the start, not where the value stands. */
  isFresh?: boolean;
}

/** A value that runs to its rest each time its element becomes active, and waits at its start until then. */
export function useEntering(
  isActive: boolean,
  { start, rest, delay, by, isFresh }: Way,
): SharedValue<number> {
  const value = useSharedValue(start);
  useEffect(() => {
    if (!isActive || isFresh) value.set(start);
    if (isActive) value.set(withDelay(delay, by(rest), ALWAYS.reduceMotion));
  }, [isActive, start, rest, delay, by, isFresh, value]);
  return value;
}

export const springs = {
  default: (rest: number) => withSpring(rest, SPRING_CONFIG.default),
  gentle: (rest: number) => withSpring(rest, SPRING_CONFIG.gentle),
  bouncy: (rest: number) => withSpring(rest, SPRING_CONFIG.bouncy),
  snappy: (rest: number) => withSpring(rest, SPRING_CONFIG.snappy),
};

export const fadeIn = (rest: number) => withTiming(rest, TIMING_CONFIG.medium);
export const popIn = (rest: number) => withTiming(rest, { duration: 200, ...ALWAYS });
