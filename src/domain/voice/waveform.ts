/** How high each bar may rise: the middle one all the way, the outermost six tenths of it. */
export function shapeWeights(count: number): number[] {
  const middle = (count - 1) / 2;
  return Array.from({ length: count }, (_, bar) => 1 - (Math.abs(bar - middle) / middle) * 0.4);
}

/** Where the bars of a short row go at that loudness; a little chance keeps them from moving as one. */
export const rowTargets = (weights: number[], audioLevel: number, chance = Math.random): number[] =>
  weights.map((weight) => Math.max(0.1, audioLevel * (0.7 + 0.3 * chance()) * weight));

/** The same for the large bars, which also sway with the time, and breathe while nothing is heard. */
export const swayingTargets = (
  weights: number[],
  audioLevel: number,
  now: number,
  chance = Math.random,
): number[] =>
  weights.map((weight, bar) => {
    const sway = 0.15 * Math.sin(now / 150 + 0.5 * bar);
    const base = audioLevel > 0 ? audioLevel : 0.3 + 0.15 * Math.sin(now / 300 + bar);
    return Math.min(1, Math.max(0.08, (base + sway) * (0.75 + 0.25 * chance()) * weight));
  });
