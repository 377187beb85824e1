import assert from 'node:assert/strict';
import { test } from 'node:test';
import { learn, likely } from './learn';

test('what comes last teaches no more than the rest, however many examples there are', async () => {
  for (const size of [1000, 1320, 1584]) {
    const examples = Array.from({ length: size }, (_, at) => ({
      label: Math.floor((at * 4) / size),
      features: () => ['the', `word ${at}`],
    }));
    const lesson = await learn(examples, 4);
    for (const chance of likely(['the'], lesson))
      assert.ok(Math.abs(chance - 0.25) < 0.1, `${size}: ${chance}`);
  }
});
