/** Which part of a ring a tap meant; null beside the ring. `x` and `y` are counted from its centre, `band` is its width. */
export function donutHit(
  values: readonly number[],
  { x, y, radius, band }: { x: number; y: number; radius: number; band: number },
): number | null {
  if (Math.abs(Math.hypot(x, y) - radius) > band / 2) return null;
  // Clockwise from the top.
  const turn = (Math.atan2(x, -y) / (2 * Math.PI) + 1) % 1;
  const total = values.reduce((sum, value) => sum + value, 0);
  let end = 0;
  const hit = values.findIndex((value) => {
    end += value;
    return end > turn * total;
  });
  return hit < 0 ? values.length - 1 : hit;
}
