import assert from 'node:assert/strict';
import { test } from 'node:test';
import { runCabinetChaos } from './run';

const { SEED } = process.env;

for (const seed of SEED ? [Number(SEED)] : [1, 2, 3]) {
  test(`supplies lie in their drawers, as many as were left, whatever goes wrong (seed ${seed})`, async () => {
    const { complaints, diary } = await runCabinetChaos(seed, SEED ? undefined : 100);
    // One seed alone tells all that happened.
    if (SEED) console.log(diary.join('\n'));
    assert.deepEqual(complaints, []);
  });
}
