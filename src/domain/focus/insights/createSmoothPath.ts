export interface Point {
  x: number;
  y: number;
}

/** A curve through all points that stays between `top` and `bottom`, as the path of a drawing. */
export function createSmoothPath(
  points: readonly Point[],
  { top, bottom }: { top: number; bottom: number },
  tension = 0.3,
): string {
  const [start, second] = points;
  if (!start || !second) return '';
  const from = `M ${short(start.x)} ${short(start.y)}`;
  if (points.length === 2) return `${from} L ${short(second.x)} ${short(second.y)}`;
  const clamped = (y: number) => Math.min(bottom, Math.max(top, y));
  const curves = points.slice(1).map((to, place) => {
    const at = points[place] ?? to;
    const before = points[place - 1] ?? at;
    const after = points[place + 2] ?? to;
    const leaving = `${short(at.x + (to.x - before.x) * tension)} ${short(clamped(at.y + (to.y - before.y) * tension))}`;
    const arriving = `${short(to.x - (after.x - at.x) * tension)} ${short(clamped(to.y - (after.y - at.y) * tension))}`;
    return `C ${leaving} ${arriving} ${short(to.x)} ${short(to.y)}`;
  });
  return `${from} ${curves.join(' ')}`;
}

/** A phone writes a number with all its digits in twice the time. */
const short = (value: number) => Math.round(value * 100) / 100;
