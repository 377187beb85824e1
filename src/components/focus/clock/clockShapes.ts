/** Angles are degrees, clockwise from twelve o'clock. */

/** One arc can't close a circle. */
export const FULL_TURN = 359.99;

/** The point at that distance from the middle of a square, whose half side is `centre`. */
export function pointAt(centre: number, radius: number, angle: number) {
  const turned = (angle * Math.PI) / 180;
  return { x: centre + radius * Math.sin(turned), y: centre - radius * Math.cos(turned) };
}

/** A line along a circle, clockwise. */
export function arcPath(centre: number, radius: number, start: number, sweep: number): string {
  return `M ${text(pointAt(centre, radius, start))} ${arcTo(centre, radius, start + sweep, sweep)}`;
}

/** The outline of a piece of a ring. */
export function ringSegmentPath(centre: number, outer: number, inner: number, start: number, sweep: number) {
  const end = start + sweep;
  const back = `L ${text(pointAt(centre, inner, end))} ${arcTo(centre, inner, start, sweep, 0)} Z`;
  return `${arcPath(centre, outer, start, sweep)} ${back}`;
}

const arcTo = (centre: number, radius: number, end: number, sweep: number, clockwise = 1) =>
  `A ${radius} ${radius} 0 ${Number(sweep > 180)} ${clockwise} ${text(pointAt(centre, radius, end))}`;

const text = ({ x, y }: { x: number; y: number }) => `${x.toFixed(2)} ${y.toFixed(2)}`;
