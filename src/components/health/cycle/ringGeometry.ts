interface Ring {
  size: number;
  stroke: number;
  cycleLength: number;
}

/** A place on the ring, by the days that have passed since its top. */
export function pointOn({ size, stroke, cycleLength }: Ring, days: number): { x: number; y: number } {
  const angle = (days / cycleLength) * 2 * Math.PI - Math.PI / 2;
  const radius = (size - stroke) / 2;
  return { x: size / 2 + radius * Math.cos(angle), y: size / 2 + radius * Math.sin(angle) };
}

export function arcPath(ring: Ring, from: number, to: number): string {
  const [start, end] = [pointOn(ring, from), pointOn(ring, to)];
  const radius = (ring.size - ring.stroke) / 2;
  const isLong = (to - from) / ring.cycleLength > 0.5;
  return `M${end.x} ${end.y} A${radius} ${radius} 0 ${isLong ? 1 : 0} 0 ${start.x} ${start.y}`;
}

/** The day of the cycle under a finger; null in the middle and far outside. */
export function tappedDay({ size, stroke, cycleLength }: Ring, x: number, y: number): number | null {
  const [dx, dy] = [x - size / 2, y - size / 2];
  const distance = Math.hypot(dx, dy);
  const radius = (size - stroke) / 2;
  if (distance < radius - 2 * stroke || distance > radius + 1.5 * stroke + 6) return null;
  const turn = (Math.atan2(dy, dx) / (2 * Math.PI) + 1.25) % 1;
  return Math.min(cycleLength, Math.floor(turn * cycleLength) + 1);
}
