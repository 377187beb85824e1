import type { Shift, Size } from './crop';

/** At or under it a picture comes back to rest. */
export const MIN_SCALE = 1;
export const MAX_SCALE = 4;
/** How small fingers may press a picture before they let go. */
const PINCH_FLOOR = 0.8;
export const DOUBLE_TAP_SCALE = 2.5;

/** Holds a shift along one side of a page so that the zoomed page still covers it. */
export function clamp(value: number, currentScale: number, size: number): number {
  'worklet';
  const bound = Math.max(0, (size * currentScale - size) / 2);
  return Math.min(bound, Math.max(-bound, value));
}

export function clampPinch(scale: number): number {
  'worklet';
  return Math.min(MAX_SCALE, Math.max(PINCH_FLOOR, scale));
}

/** The shift by which a double tap keeps what it hit under the finger. */
export function doubleTapShift(tap: Shift, { width, height }: Size): Shift {
  'worklet';
  const by = DOUBLE_TAP_SCALE - 1;
  return {
    x: clamp((width / 2 - tap.x) * by, DOUBLE_TAP_SCALE, width),
    y: clamp((height / 2 - tap.y) * by, DOUBLE_TAP_SCALE, height),
  };
}
