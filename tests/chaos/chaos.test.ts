/*
 * Plays random runs against their expected outcome. SEED, or 1 without it, picks the first run;
 * the series test goes on through seeds 1 to 150 and stops at the first with complaints.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { report } from './report';
import { runChaos } from './run';
import { runSeriesChaos } from './series/run';

const seed = Number(process.env.SEED ?? 1);

test(`what is done on two devices is there in the end, whatever goes wrong (seed ${seed})`, async () => {
  assert.equal(report(await runChaos(seed)), '');
});

test('of a repeating task nothing is lost and nothing comes back, whatever is done to it', async () => {
  for (let life = seed; life < seed + 150; life++) {
    const { complaints, diary } = await runSeriesChaos(life);
    assert.deepEqual(complaints, [], diary.join('\n'));
  }
});
