import assert from 'node:assert/strict';
import { test } from 'node:test';
import { runPageChaos } from './run';

const { SEED } = process.env;

for (const seed of SEED ? [Number(SEED)] : [1, 2, 3]) {
  test(`what is written on pages stays, or its user is told (seed ${seed})`, async () => {
    const { complaints, diary } = await runPageChaos(seed, SEED ? undefined : 100);
    // One seed alone tells all that happened.
    if (SEED) console.log(diary.join('\n'));
    assert.deepEqual(complaints, []);
  });
}
