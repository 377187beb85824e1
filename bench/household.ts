import type { Browser } from 'playwright-core';
import type { TestServer } from '../server/testServer';
import { usedDevice } from './device';
import type { Figure } from './figures';
import { framesLost } from './scrolling';

/** How 500 items each in the fridge and in the cabinet scroll. */
export async function measureHousehold(browser: Browser, server: TestServer): Promise<Figure[]> {
  const device = await usedDevice(browser, server, 'heavy');
  const page = await device.newPage();
  const figures: Figure[] = [];
  for (const stock of ['fridge', 'cabinet']) {
    await page.goto(new URL(`/${stock}`, server.url).href);
    await page
      .getByRole('button', { name: /^Decrease/ })
      .first()
      .waitFor();
    figures.push(await framesLost(page, `500 items in the ${stock}`, -12_000));
  }
  await device.close();
  return figures;
}
