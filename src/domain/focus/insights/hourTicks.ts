const MOST_TICKS = 5;

/** From 0 to the next whole hour above the largest value, evenly and to a tenth. */
export function hourTicks(largest: number): number[] {
  const top = Math.max(1, Math.ceil(largest));
  const steps = Math.min(top, MOST_TICKS - 1);
  return Array.from({ length: steps + 1 }, (_, place) => Math.round((place * top * 10) / steps) / 10);
}
