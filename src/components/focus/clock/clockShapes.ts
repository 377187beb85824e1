/** Angles are degrees, clockwise from twelve o'clock. */

/** A whole turn would end where it starts, which draws nothing. */
export const FULL_TURN = 359.99;

/** The point at that distance from the middle of a square, whose half side is `centre`. */
export function pointAt(centre: number, radius: number, angle: number) {
  const turned = (angle * Math.PI) / 180;
  return { x: centre + radius * Math.sin(turned), y: centre - radius * Math.cos(turned) };
}

/** A line along a circle, clockwise. */
export const arcPath = (centre: number, radius: number, start: number, sweep: number): string =>
  `M ${pointText(pointAt(centre, radius, start))} ${arc(centre, radius, start, sweep)}`;

/** The outline of a piece of a ring. */
export function ringSegmentPath(centre: number, outer: number, inner: number, start: number, sweep: number) {
  const end = start + sweep;
  const back = `L ${pointText(pointAt(centre, inner, end))} ${arc(centre, inner, end, -sweep)} Z`;
  return `${arcPath(centre, outer, start, sweep)} ${back}`;
}

/** In two halves: between ends that nearly meet, an arc has no certain middle. */
function arc(centre: number, radius: number, start: number, sweep: number): string {
  const to = (angle: number) =>
    `A ${radius} ${radius} 0 0 ${Number(sweep > 0)} ${pointText(pointAt(centre, radius, angle))}`;
  return `${to(start + sweep / 2)} ${to(start + sweep)}`;
}

export const pointText = ({ x, y }: { x: number; y: number }) => `${x.toFixed(2)} ${y.toFixed(2)}`;
