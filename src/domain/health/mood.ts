export const MOOD_SCORES = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;

/** With the valence that each stands for. */
export const MOOD_CLASSIFICATIONS = {
  veryUnpleasant: -1,
  unpleasant: -0.67,
  slightlyUnpleasant: -0.33,
  neutral: 0,
  slightlyPleasant: 0.33,
  pleasant: 0.67,
  veryPleasant: 1,
} as const;

export type MoodClassification = keyof typeof MOOD_CLASSIFICATIONS;

/** A score from 1 to 10 as a valence from -1 to 1. */
export const moodScoreToValence = (score: number): number =>
  Math.round(((score - 1) / 9) * 2 * 100 - 100) / 100;

export const moodValenceToScore = (valence: number): number =>
  Math.min(10, Math.max(1, Math.round(((valence + 1) / 2) * 9) + 1));

/** The nearest one; of two that are equally near the less pleasant. */
export function moodScoreToClassification(score: number): MoodClassification {
  const valence = moodScoreToValence(score);
  const distances = Object.entries(MOOD_CLASSIFICATIONS).map(
    ([name, anchor]) => [name as MoodClassification, Math.abs(anchor - valence)] as const,
  );
  return distances.reduce((nearest, next) => (next[1] < nearest[1] ? next : nearest))[0];
}
