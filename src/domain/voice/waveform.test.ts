import { rowTargets, shapeWeights, swayingTargets } from './waveform';

const rounded = (levels: number[]) => levels.map((level) => Number(level.toFixed(2)));

test('bars are highest in the middle', () => {
  expect(rounded(shapeWeights(5))).toEqual([0.6, 0.8, 1, 0.8, 0.6]);
  expect(rounded(shapeWeights(9))).toEqual([0.6, 0.7, 0.8, 0.9, 1, 0.9, 0.8, 0.7, 0.6]);
});

test('a row rests at a tenth and follows the voice', () => {
  const weights = shapeWeights(5);
  expect(rowTargets(weights, 0)).toEqual([0.1, 0.1, 0.1, 0.1, 0.1]);
  expect(rounded(rowTargets(weights, 1, () => 0))).toEqual([0.42, 0.56, 0.7, 0.56, 0.42]);
  expect(rounded(rowTargets(weights, 1, () => 1))).toEqual([0.6, 0.8, 1, 0.8, 0.6]);
});

test('the large bars breathe in silence and never leave their range', () => {
  const weights = shapeWeights(9);
  const moments = Array.from({ length: 60 }, (_, i) => i * 100);
  const silent = moments.map((now) => swayingTargets(weights, 0, now)[4] ?? 0);
  expect(Math.max(...silent) - Math.min(...silent)).toBeGreaterThan(0.2);
  for (const level of moments.flatMap((now) =>
    [0, 0.01, 1].flatMap((loud) => swayingTargets(weights, loud, now)),
  )) {
    expect(level).toBeGreaterThanOrEqual(0.08);
    expect(level).toBeLessThanOrEqual(1);
  }
});
