import assert from 'node:assert/strict';
import { test } from 'node:test';
import { liveThroughDays } from './days';
import { runFocusChaos } from './run';
import { withOpenApps } from './world';

const seed = Number(process.env.SEED ?? 1);

test(`what is worked on two devices counts once, whatever goes wrong (seed ${seed})`, () =>
  withOpenApps(seed, async (world) => {
    const complaints = await liveThroughDays(world, 12);
    // One seed alone tells all that happened.
    if (process.env.SEED) console.log(world.diary.join('\n'));
    assert.deepEqual(complaints, []);
  }));

test(`the history has what a plain timer says, whichever device was used, asleep or offline (seed ${seed})`, async () => {
  const { complaints } = await runFocusChaos(seed, 3);
  assert.deepEqual(complaints, []);
});
