import type { Browser } from 'playwright-core';
import type { TestServer } from '../server/testServer';
import { usedDevice } from './device';
import type { Figure } from './figures';
import { framesLost } from './scrolling';
import { timeKeys } from './typing';

const LONG = 'I start ten things at once. '.repeat(70);

/** What the assistant knows of somebody who has told it much. */
export async function measureCompanion(browser: Browser, server: TestServer): Promise<Figure[]> {
  const device = await usedDevice(browser, server, 'heavy');
  const page = await device.newPage();
  await page.goto(new URL('/ai-memory-field?field=whoAmI', server.url).href);
  const field = page.getByRole('textbox', { name: 'Who Am I' });
  await field.fill(LONG);
  const keys = await timeKeys(page, field, 'a key press in a profile text of 2,000 characters', '/2000');
  await page.goto(new URL('/ai-memory-memories', server.url).href);
  await page
    .getByText(/^I like/)
    .first()
    .waitFor();
  const memories = await framesLost(page, '1,000 memories', -12_000);
  await device.close();
  return [keys, memories];
}
