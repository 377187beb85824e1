interface Frame {
  width: number;
  height: number;
  /** 0 to 1. */
  audioLevel: number;
  /** How far the waves have moved, in radians. */
  phase: number;
}

/** Three waves over each other: cycles across the width, offset in radians, and how strong each is. */
export const SINE_WAVES = [
  { cycles: 1.5, offset: 0, opacity: 1, scale: 1 },
  { cycles: 2.2, offset: Math.PI / 3, opacity: 0.55, scale: 0.65 },
  { cycles: 3.1, offset: 0.8 * Math.PI, opacity: 0.3, scale: 0.45 },
] as const;

const STEPS = 64;

/** One wave as an SVG path, held still at both ends. It sways a little even in silence. */
export function sinePath(
  wave: (typeof SINE_WAVES)[number],
  { width, height, audioLevel, phase }: Frame,
): string {
  const middle = height / 2;
  const level = 0.7 * Math.min(1, Math.max(0, audioLevel));
  const amplitude = (middle - 3) * (0.25 + level) * wave.scale;
  const points = Array.from({ length: STEPS + 1 }, (_, step) => {
    const along = step / STEPS;
    const sway = Math.sin(2 * Math.PI * wave.cycles * along + phase + wave.offset);
    const y = middle - amplitude * Math.sin(Math.PI * along) * sway;
    return `${(along * width).toFixed(2)},${y.toFixed(2)}`;
  });
  return `M${points.join('L')}`;
}
