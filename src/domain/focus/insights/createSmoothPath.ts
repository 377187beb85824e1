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
  const from = `M ${start.x} ${start.y}`;
  if (points.length === 2) return `${from} L ${second.x} ${second.y}`;
  const clamped = (y: number) => Math.min(bottom, Math.max(top, y));
  const curves = points.slice(1).map((to, place) => {
    const at = points[place] ?? to;
    const before = points[place - 1] ?? at;
    const after = points[place + 2] ?? to;
    const leaving = [at.x + (to.x - before.x) * tension, clamped(at.y + (to.y - before.y) * tension)];
    const arriving = [to.x - (after.x - at.x) * tension, clamped(to.y - (after.y - at.y) * tension)];
    return `C ${leaving.join(' ')} ${arriving.join(' ')} ${to.x} ${to.y}`;
  });
  return [from, ...curves].join(' ');
}
