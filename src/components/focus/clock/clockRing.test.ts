import { ringSweeps } from './clockRing';

const running = { minutes: null, timerState: 'running', currentMode: 'focus' } as const;

test.each([
  [
    'a length that waits',
    { ...running, timerState: 'idle', timeLeft: 1500, plannedDurationSec: null },
    150,
    0,
  ],
  ['a session', { ...running, timeLeft: 900, plannedDurationSec: 1500 }, 90, 60],
  ['a paused one', { ...running, timerState: 'paused', timeLeft: 900, plannedDurationSec: 1500 }, 90, 60],
  ['one with more than an hour left', { ...running, timeLeft: 5400, plannedDurationSec: 7200 }, 359.99, 0],
  [
    'one whose past would lie over its rest',
    { ...running, timeLeft: 3000, plannedDurationSec: 7200 },
    300,
    59.99,
  ],
  ['a countup', { ...running, currentMode: 'countup', timeLeft: 900, plannedDurationSec: null }, 0, 0],
  [
    'a length that is being set',
    { ...running, timerState: 'idle', minutes: 40, timeLeft: 1500, plannedDurationSec: 1500 },
    240,
    0,
  ],
  [
    'the same in a countup',
    { ...running, currentMode: 'countup', minutes: 75, timeLeft: 0, plannedDurationSec: null },
    359.99,
    0,
  ],
] as const)('the ring of %s', (_what, input, left, passed) => {
  const sweeps = ringSweeps(input);
  expect(sweeps.left).toBeCloseTo(left);
  expect(sweeps.passed).toBeCloseTo(passed);
});
