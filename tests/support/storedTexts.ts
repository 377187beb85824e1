import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { PATIENCE_MS } from './patience';

/**
 * Those of the texts that stand in the browser's stores, also within stored JSON; without `wanted` all. What was set aside
 * for another user doesn't count: the app reads it only for them.
 */
export async function storedTexts(page: Page, wanted?: string[]): Promise<string[]> {
  const stored = await page.evaluate(async () => {
    const database = await new Promise<IDBDatabase>((resolve) => {
      const request = indexedDB.open('corvanta');
      request.onsuccess = () => resolve(request.result);
    });
    const table = database.transaction('records').objectStore('records');
    const [names, records] = [table.getAllKeys(), table.getAll()];
    await new Promise((resolve) => records.addEventListener('success', resolve));
    database.close();
    const inReach = records.result.filter(
      (_, place) => !String(names.result[place]).startsWith('set_aside_'),
    );
    return [Object.entries(localStorage), Object.entries(sessionStorage), inReach];
  });
  const texts = new Set(textsIn(stored));
  return wanted ? wanted.filter((text) => texts.has(text)) : [...texts];
}

/** Waits until the device has written the texts, which it does at most once a second. */
export async function stored(page: Page, ...texts: string[]): Promise<void> {
  for (const end = Date.now() + PATIENCE_MS; Date.now() < end; await page.waitForTimeout(250)) {
    if ((await storedTexts(page, texts)).length === texts.length) return;
  }
  assert.deepEqual(await storedTexts(page, texts), texts);
}

function textsIn(value: unknown): string[] {
  if (value && typeof value === 'object') return Object.values(value).flatMap(textsIn);
  if (typeof value !== 'string') return [];
  return /^[[{]/.test(value) ? textsIn(parsed(value)) : [value];
}

/** A test may have damaged a record. */
function parsed(json: string): unknown {
  try {
    return JSON.parse(json);
  } catch {
    return null;
  }
}
