/*
 * Draws the first wave at 100 phases, nearly a full turn, so that its highest point shows up.
 */
import { SINE_WAVES, sinePath } from './sineWaves';

const [wave] = SINE_WAVES;
const frame = { width: 180, height: 40, phase: 1 };

test.each([
  [-1, 0.25],
  [0, 0.25],
  [0.5, 0.6],
  [2, 0.95],
])('at level %d a wave rises to %d of its room and stays pinned at both ends', (audioLevel, share) => {
  const heights = Array.from({ length: 100 }, (_, turn) =>
    sinePath(wave, { ...frame, audioLevel, phase: turn / 16 })
      .slice(1)
      .split('L')
      .map((point) => Number(point.split(',')[1])),
  );
  for (const ys of heights) expect([ys[0], ys.at(-1)]).toEqual([20, 20]);
  // The room is half the height less 3, so 17; level 0.5 gives 0.25 + 0.7 * 0.5 = 0.6.
  expect((20 - Math.min(...heights.flat())) / 17).toBeCloseTo(share, 2);
});
