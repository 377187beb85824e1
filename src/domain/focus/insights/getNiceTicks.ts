/** Whole, round values from 0 to above the largest one, in so many steps at most and two at least. */
export function getNiceTicks(largest: number, mostSteps: number): number[] {
  let step = 1;
  // 1, 2, 5, 10, 20, 50 and so on.
  for (let place = 1; Math.ceil(largest / step) > mostSteps; place++) {
    step = ([1, 2, 5][place % 3] ?? 1) * 10 ** Math.floor(place / 3);
  }
  const steps = Math.max(2, Math.ceil(largest / step));
  return Array.from({ length: steps + 1 }, (_, place) => place * step);
}
