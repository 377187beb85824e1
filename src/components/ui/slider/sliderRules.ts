export interface SliderRange {
  min: number;
  max: number;
  /** Between two values; left out, a hundredth of the way. */
  step?: number;
}

// In this order, because a function for the second thread can only use those above it.

function stepOf({ min, max, step }: SliderRange): number {
  'worklet';
  return step ?? (max - min) / 100;
}

/** The value so many steps further, as far as the slider goes. */
export function valueAfter(value: number, steps: number, range: SliderRange): number {
  'worklet';
  const reached = Math.max(range.min, Math.min(range.max, value + steps * stepOf(range)));
  // Steps such as 0.05 would add up to 0.15000000000000002.
  return Number(reached.toFixed(6));
}

/** The value nearest to a place on the slider, 0 at its beginning and 1 at its end. */
export function valueAt(place: number, range: SliderRange): number {
  'worklet';
  const steps = Math.round((place * (range.max - range.min)) / stepOf(range));
  return valueAfter(range.min, steps, range);
}

export function placeOf(value: number, { min, max }: SliderRange): number {
  'worklet';
  return Math.max(0, Math.min(1, (value - min) / (max - min)));
}
