export { MOTION_DURATION, MOTION_EASING, MOTION_SPRING, springOf } from './constants';
export { GlassBackdrop, getLiquidGlass, isLiquidGlassOn } from './glass';
export { PressableScale, type PressableScaleProps } from './PressableScale';
export { SparkBurst, type SparkBurstProps } from './SparkBurst';
export { useLateValue } from './useLateValue';
export { useReduceMotion } from './useReduceMotion';
