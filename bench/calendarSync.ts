import type { Browser } from 'playwright-core';
import type { TestServer } from '../server/testServer';
import { framesDuring, usedDevice } from './device';
import { type Figure, median, round } from './figures';
import { tickOn } from './ticking';

const RUNS = 5;
/** By then a run of 2,000 tasks is over. */
const RUN_MS = 2500;

/** What it costs the app to keep the phone's calendar in step with 2,000 tasks. */
export async function measureCalendarSync(browser: Browser, server: TestServer): Promise<Figure[]> {
  const device = await usedDevice(browser, server, 'heavy');
  const changes = async () => (await tickOn(device, server.url)).map(({ changed }) => changed);
  const without = median(await changes());
  const page = await device.newPage();
  await page.goto(new URL('/calendar-sync', server.url).href);
  await page.getByText('System Calendar').click();
  await page.getByText('Sync Complete').waitFor({ timeout: 120_000 });
  await page.waitForTimeout(8000);
  const longest: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    const syncNow = () => page.getByRole('button', { name: 'Sync Now' }).click();
    longest.push(Math.max(...(await framesDuring(page, syncNow, RUN_MS))));
  }
  await page.close();
  const connected = median(await changes());
  await device.close();
  return [
    {
      what: 'longest frame while the calendar of 2,000 tasks is compared',
      value: median(longest),
      unit: 'ms',
      target: 33.4,
      parts: `one is missed at most; the worst of ${RUNS} runs ${round(Math.max(...longest))} ms`,
    },
    {
      what: 'a tick with the calendar connected, over one without',
      value: connected / without,
      unit: '×',
      target: 1.1,
      parts: `${round(connected)} ms and ${round(without)} ms`,
    },
  ];
}
