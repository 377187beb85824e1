import type { Browser } from 'playwright-core';
import type { TestServer } from '../server/testServer';
import { HEALTH_CARD_CATALOG } from '../src/domain/health/healthCards';
import { usedDevice } from './device';
import type { Figure } from './figures';
import { framesLost, framesLostBy } from './scrolling';

/** How many of its frames the health screen keeps with all cards while it scrolls, and while a cup is poured. */
export async function measureHealth(browser: Browser, app: TestServer): Promise<Figure[]> {
  const device = await usedDevice(browser, app, 'heavy');
  const page = await device.newPage();
  await page.goto(new URL('/health-cards', app.url).href);
  const cards = page.getByRole('button', { name: /^Add / });
  await cards.first().waitFor();
  while ((await cards.count()) > 0) await cards.first().click();
  await page.goto(new URL('/health', app.url).href);
  await page.getByText('Weekly Pillbox').waitFor();
  const scrolling = await framesLost(page, `${HEALTH_CARD_CATALOG.length} health cards`, -900);
  await page.getByRole('button', { name: 'Log Water' }).click();
  await page.getByText('500 ml').waitFor();
  const pouring = await framesLostBy(page, 'a cup is poured', async () => {
    await page.getByText('500 ml').click();
    await page.waitForTimeout(2000);
  });
  await device.close();
  return [scrolling, pouring];
}
