import assert from 'node:assert/strict';
import { test } from 'node:test';
import { report } from './report';
import { runChaos } from './run';

const seed = Number(process.env.SEED ?? 1);

test(`what is done on two devices is there in the end, whatever goes wrong (seed ${seed})`, async () => {
  assert.equal(report(await runChaos(seed)), '');
});
