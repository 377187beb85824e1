export interface Example {
  /** From 0. */
  label: number;
  features: string[];
}

/** What a feature says for each label, and how much that has moved: the more, the shorter its next steps. */
interface Weights {
  now: Float64Array;
  moved: Float64Array;
}

const ROUNDS = 3;
const STEP = 0.5;
/** Takes the examples in an order that has nothing to do with theirs. */
const STRIDE = 7919;

/**
 * Learns from examples which features speak for which label (logistic regression): some hundred sentences take some
 * hundredths of a second. What it answers is how likely each label is.
 */
export function learn(examples: Example[], labels: number): (features: string[]) => number[] {
  const known = new Map<string, Weights>();
  const weightsOf = (feature: string): Weights => {
    const weights = known.get(feature) ?? {
      now: new Float64Array(labels),
      moved: new Float64Array(labels).fill(0.01),
    };
    known.set(feature, weights);
    return weights;
  };
  const likely = (weights: Weights[]): number[] => {
    const scores = new Array<number>(labels).fill(0);
    for (const { now } of weights)
      for (let at = 0; at < labels; at++) scores[at] = (scores[at] ?? 0) + (now[at] ?? 0);
    const shares = scores.map((score) => Math.exp(score / Math.sqrt(weights.length || 1)));
    const all = shares.reduce((sum, share) => sum + share, 0);
    return shares.map((share) => share / all);
  };

  const rows = examples.map(({ label, features }) => ({ label, weights: features.map(weightsOf) }));
  for (let turn = 0; turn < rows.length * ROUNDS; turn++) {
    const { label, weights } = rows[(turn * STRIDE) % rows.length] ?? { label: 0, weights: [] };
    const slopes = likely(weights).map(
      (share, at) => (share - Number(at === label)) / Math.sqrt(weights.length),
    );
    for (const { now, moved } of weights)
      slopes.forEach((slope, at) => {
        const way = (moved[at] ?? 0) + slope * slope;
        moved[at] = way;
        now[at] = (now[at] ?? 0) - (STEP * slope) / Math.sqrt(way);
      });
  }
  return (features) => likely(features.flatMap((feature) => known.get(feature) ?? []));
}
