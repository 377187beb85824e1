/*
 * Runs seeds 1 to 3 with 100 deeds each, or the one seed in SEED with the run's default number of
 * deeds.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { runHealthChaos } from './run';

const { SEED } = process.env;

for (const seed of SEED ? [Number(SEED)] : [1, 2, 3]) {
  test(`what was logged of one’s health is there once, whatever goes wrong (seed ${seed})`, async () => {
    const { complaints, diary } = await runHealthChaos(seed, SEED ? undefined : 100);
    // One seed alone tells all that happened.
    if (SEED) console.log(diary.join('\n'));
    assert.deepEqual(complaints, []);
  });
}
