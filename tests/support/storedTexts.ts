import type { Page } from 'playwright-core';

/** Those of the texts that stand in the browser's stores, also within stored JSON; without `wanted` all. */
export async function storedTexts(page: Page, wanted?: string[]): Promise<string[]> {
  const stored = await page.evaluate(async () => {
    const database = await new Promise<IDBDatabase>((resolve) => {
      const request = indexedDB.open('corvanta');
      request.onsuccess = () => resolve(request.result);
    });
    const records = database.transaction('records').objectStore('records').getAll();
    await new Promise((resolve) => records.addEventListener('success', resolve));
    database.close();
    return [Object.entries(localStorage), Object.entries(sessionStorage), records.result];
  });
  const texts = new Set(textsIn(stored));
  return wanted ? wanted.filter((text) => texts.has(text)) : [...texts];
}

function textsIn(value: unknown): string[] {
  if (value && typeof value === 'object') return Object.values(value).flatMap(textsIn);
  if (typeof value !== 'string') return [];
  return /^[[{]/.test(value) ? textsIn(JSON.parse(value)) : [value];
}
