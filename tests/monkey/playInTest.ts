import assert from 'node:assert/strict';
import { play } from './play';
import type { Game } from './playground';

/** A short game, always the same. */
export async function playInTest(ground: Game['ground']): Promise<void> {
  const { faults, log } = await play({ ground, seed: 1, scene: 'everyday' }, 100);
  if (faults.length === 0) return;
  assert.fail(`${faults.join('\n')}\nThe same steps again: REPLAY=${log} npm run monkey`);
}
