import assert from 'node:assert/strict';
import { test } from 'node:test';
import { runChatChaos } from './run';

const seed = Number(process.env.SEED ?? 1);

test(`what is said on two devices is there once and answered, whatever goes wrong (seed ${seed})`, async () => {
  const { complaints, diary } = await runChatChaos(seed);
  // One seed alone tells all that happened.
  if (process.env.SEED) console.log(diary.join('\n'));
  assert.deepEqual(complaints, []);
});
