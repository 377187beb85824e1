import { Easing } from 'react-native-reanimated';

/** Milliseconds. */
export const MOTION_DURATION = { fast: 150, exit: 200, enter: 300 } as const;

export const MOTION_EASING = { enter: Easing.out(Easing.cubic), exit: Easing.in(Easing.cubic) };

export const MOTION_SPRING = {
  press: { damping: 20, stiffness: 400, mass: 1 },
  expand: { damping: 18, stiffness: 220, mass: 1 },
  pop: { damping: 9, stiffness: 320, mass: 0.6 },
} as const;

/**
 * A spring by its tension and friction, for the animation layer, which counts in stiffness and damping. Gestures ask for
 * it on the phone's other thread.
 */
export function springOf(tension: number, friction: number) {
  'worklet';
  return { stiffness: 3.62 * (tension - 30) + 194, damping: 3 * (friction - 8) + 25, mass: 1 };
}
