import { setImmediate as nextTurn } from 'node:timers/promises';

export interface Example {
  /** From 0. */
  label: number;
  /** Made only when they are counted: those of all examples take much room and time. */
  features: () => string[];
}

/** What was learnt: how much each feature speaks for each label. */
export interface Lesson {
  /** Their numbers, sorted; the weights of each stand at its place. */
  features: Int32Array;
  weights: Float32Array;
  labels: number;
}

const ROUNDS = 6;
/** The first; they get smaller, or what came last would weigh most. */
const STEP = 5;
/** Weights fade a little each time that they are used, so that none rests on a single example. */
const FADING = 0.001;
const GOLDEN_RATIO = (Math.sqrt(5) - 1) / 2;
const PIECE = 200;

/**
 * Learns from examples which features speak for which label (logistic regression): a thousand sentences take some tenths
 * of a second. Others get their turn between its pieces.
 */
export async function learn(examples: Example[], labels: number): Promise<Lesson> {
  const { rows, known } = await numbered(examples);
  const weights = new Float32Array(known.length * labels);
  const turns = rows.length * ROUNDS;
  for (let turn = 0; turn < turns; turn++) {
    if (turn % PIECE === 0) await nextTurn();
    const row = rows[turn % rows.length] as (typeof rows)[number];
    row.places ??= placesOf(row.features, known);
    const { label, places } = row;
    const step = STEP * (1 - turn / turns);
    for (const [of, share] of sharesOf(places, weights, labels).entries()) {
      const miss = Number(of === label) - share;
      // Most labels are far from being taken for the right one.
      if (Math.abs(miss) < 0.005) continue;
      const gain = (step * miss) / Math.sqrt(places.length);
      for (const place of places) {
        const at = place * labels + of;
        weights[at] = (weights[at] as number) * (1 - step * FADING) + gain;
      }
    }
  }
  return { features: known, weights, labels };
}

/** How likely each label is. */
export const likely = (names: string[], { features, weights, labels }: Lesson): number[] =>
  sharesOf(placesOf(names.map(numberOf), features), weights, labels);

/** Where those of them stand that are among the sorted ones. */
const placesOf = (features: number[], sorted: Int32Array): number[] =>
  features.flatMap((feature) => {
    let [from, to] = [0, sorted.length - 1];
    while (from < to) {
      const middle = (from + to) >> 1;
      if ((sorted[middle] as number) < feature) from = middle + 1;
      else to = middle;
    }
    return sorted[from] === feature ? from : [];
  });

/** Half a million names in each language would take much room, and a second to read at each start. */
function numberOf(feature: string): number {
  let number = 0;
  for (let at = 0; at < feature.length; at++) number = Math.imul(number ^ feature.charCodeAt(at), 0x01000193);
  return number;
}

function sharesOf(at: number[], weights: Float32Array, labels: number): number[] {
  const scores = new Array<number>(labels).fill(0);
  for (const feature of at)
    for (let of = 0; of < labels; of++)
      scores[of] = (scores[of] as number) + (weights[feature * labels + of] as number);
  const shares = scores.map((score) => Math.exp(score / Math.sqrt(at.length || 1)));
  const all = shares.reduce((sum, share) => sum + share, 0);
  return shares.map((share) => share / all);
}

/**
 * The examples in a mixed order, as their own, in which all of a label stand together, would teach the last ones best; each
 * with the places of its features. What stands in one example alone tells nothing about others, so it gets none before
 * the second.
 */
async function numbered(examples: Example[]) {
  const seen = new Set<number>();
  const rows: { label: number; features: number[]; places?: number[]; order: number }[] = [];
  for (const { label, features } of examples) {
    const order = (rows.length * GOLDEN_RATIO) % 1;
    const known = features().map(numberOf);
    rows.push({ label, features: known.filter((one) => seen.size === seen.add(one).size), order });
    if (rows.length % PIECE === 0) await nextTurn();
  }
  rows.sort((one, other) => one.order - other.order);
  return { rows, known: Int32Array.from(new Set(rows.flatMap(({ features }) => features))).sort() };
}
