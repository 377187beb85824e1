import type { Browser } from 'playwright-core';
import type { TestServer } from '../server/testServer';
import { usedDevice } from './device';
import type { Figure } from './figures';
import { framesLost } from './scrolling';

/** How a journal of some 70 reports scrolls, while its older pages come. */
export async function measureJournal(browser: Browser, server: TestServer): Promise<Figure[]> {
  const device = await usedDevice(browser, server, 'heavy');
  const page = await device.newPage();
  await page.goto(new URL('/journal', server.url).href);
  await page.getByText('By Corvanta').first().waitFor();
  const scrolling = await framesLost(page, '70 reports of the journal', -9000);
  await device.close();
  return [scrolling];
}
