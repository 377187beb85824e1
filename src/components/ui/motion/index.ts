export { MOTION_DURATION, MOTION_EASING, MOTION_SPRING, springOf } from './constants';
export { GlassBackdrop, getLiquidGlass, isLiquidGlassOn } from './glass';
export { PressableScale } from './PressableScale';
// SparkBurst is imported from its file: the start does without it.
export { useLateValue } from './useLateValue';
export { useOnceIdle } from './useOnceIdle';
export { useReduceMotion } from './useReduceMotion';
