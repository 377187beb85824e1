export interface Example {
  /** From 0. */
  label: number;
  features: string[];
}

export type Judge = (features: string[]) => number[];

const ROUNDS = 6;
/** The first; they get smaller, or what came last would weigh most. */
const STEP = 5;
/** Weights fade a little each time that they are used, so that none rests on a single example. */
const FADING = 0.001;
const GOLDEN_RATIO = (Math.sqrt(5) - 1) / 2;
const PIECE = 500;

/**
 * Learns from examples which features speak for which label (logistic regression): a thousand sentences take some
 * hundredths of a second. What it answers is how likely each label is. Others get their turn between its pieces.
 */
export function* learn(examples: Example[], labels: number): Generator<undefined, Judge> {
  /** Where the weights of a feature begin, one for each label. */
  const places = new Map<string, number>();
  // What stands in one example alone tells nothing about others.
  const once = new Set<string>();
  for (const feature of examples.flatMap(({ features }) => features))
    if (!once.has(feature)) once.add(feature);
    else if (!places.has(feature)) places.set(feature, places.size * labels);
  const rows = examples.map(({ label, features }, number) => ({
    label,
    at: placesOf(features),
    order: (number * GOLDEN_RATIO) % 1,
  }));
  // Their own order, in which all of a label stand together, would teach the last ones best.
  rows.sort((one, other) => one.order - other.order);
  const weights = new Float32Array(places.size * labels);

  function placesOf(features: string[]): Int32Array {
    return Int32Array.from(features, (feature) => places.get(feature) ?? -1).filter((place) => place >= 0);
  }
  function likely(at: Int32Array): number[] {
    const scores = new Array<number>(labels).fill(0);
    for (const place of at)
      for (let of = 0; of < labels; of++)
        scores[of] = (scores[of] as number) + (weights[place + of] as number);
    const shares = scores.map((score) => Math.exp(score / Math.sqrt(at.length || 1)));
    const all = shares.reduce((sum, share) => sum + share, 0);
    return shares.map((share) => share / all);
  }

  const turns = rows.length * ROUNDS;
  for (let turn = 0; turn < turns; turn++) {
    if (turn % PIECE === 0) yield;
    const { label, at } = rows[turn % rows.length] ?? { label: 0, at: new Int32Array() };
    const step = STEP * (1 - turn / turns);
    for (const [of, share] of likely(at).entries()) {
      const miss = Number(of === label) - share;
      // Most labels are far from being taken for the right one.
      if (Math.abs(miss) < 0.005) continue;
      const gain = (step * miss) / Math.sqrt(at.length);
      for (const place of at)
        weights[place + of] = (weights[place + of] as number) * (1 - step * FADING) + gain;
    }
  }
  return (features) => likely(placesOf(features));
}
