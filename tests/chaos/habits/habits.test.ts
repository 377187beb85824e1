/*
 * Plays one seeded run of the habit chaos, with seed 1 unless SEED names another, and passes only
 * without a single complaint.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { runHabitChaos } from './run';

const seed = Number(process.env.SEED ?? 1);

test(`each tap on a habit counts once, on its day, whatever goes wrong (seed ${seed})`, async () => {
  const { complaints, diary } = await runHabitChaos(seed);
  // One seed alone tells all that happened.
  if (process.env.SEED) console.log(diary.join('\n'));
  assert.deepEqual(complaints, []);
});
