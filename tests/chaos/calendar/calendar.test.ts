import assert from 'node:assert/strict';
import { test } from 'node:test';
import { runCalendarChaos } from './run';

const seed = Number(process.env.SEED ?? 1);
const count = process.env.SEED ? 1 : 200;

test(`the user's own appointments stay as they are, whatever happens (${count} seeds from ${seed})`, async () => {
  for (let each = seed; each < seed + count; each++) {
    const { complaints } = await runCalendarChaos(each);
    assert.deepEqual(complaints, [], `Seed ${each}`);
  }
});
