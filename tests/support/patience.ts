import assert from 'node:assert/strict';
import { setTimeout } from 'node:timers/promises';

/** How long the app may take for anything: beside the other checks a machine can stand still for half a minute. */
export const PATIENCE_MS = 90_000;

/** Looks again and again until it is so. What never comes ends the test, and keeps nobody waiting. */
export async function until(what: string, isSo: () => unknown): Promise<void> {
  for (const end = Date.now() + PATIENCE_MS; !(await isSo()); await setTimeout(100)) {
    assert.ok(Date.now() < end, `waited for ${what}`);
  }
}
