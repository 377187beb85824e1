import type { Browser, BrowserContext, Page } from 'playwright-core';
import type { TestServer } from '../server/testServer';
import { framesDuring, usedDevice } from './device';
import { type Figure, median, round } from './figures';
import { openUpcoming, tick } from './ticking';

const RUNS = 5;
const TICKS = 9;
/** By then a run has stored what it found. */
const REST_MS = 1000;

/** What it costs the app to keep the phone's calendar in step with 2,000 tasks. */
export async function measureCalendarSync(browser: Browser, server: TestServer): Promise<Figure[]> {
  const device = await usedDevice(browser, server, 'heavy');
  const longest = await syncOn(device, server.url);
  const other = await usedDevice(browser, server, 'heavy');
  const connected = { page: await openUpcoming(device, server.url), changes: [] as number[] };
  const without = { page: await openUpcoming(other, server.url), changes: [] as number[] };
  // They take turns, as the machine's speed changes, and change places each time: else every tick would fall into the
  // run that the last one led to.
  const turns = [connected, without];
  for (let time = 0; time < TICKS; time++) {
    for (const { page, changes } of turns) changes.push(await tickNext(page));
    turns.reverse();
  }
  await device.close();
  await other.close();
  const [changed, changedWithout] = [median(connected.changes), median(without.changes)];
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
      value: changed / changedWithout,
      unit: '×',
      target: 1.1,
      parts: `${round(changed)} ms and ${round(changedWithout)} ms`,
    },
  ];
}

/** Connects the calendar, and answers the longest frame of each further run. */
async function syncOn(device: BrowserContext, url: string): Promise<number[]> {
  const page = await device.newPage();
  await page.goto(new URL('/calendar-sync', url).href);
  await page.getByText('System Calendar').click();
  await page.getByText('Sync Complete').waitFor({ timeout: 120_000 });
  const button = page.getByRole('button', { name: 'Sync Now', disabled: false });
  const longest: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    const sync = async () => {
      await button.click();
      await button.waitFor();
    };
    longest.push(Math.max(...(await framesDuring(page, sync, REST_MS))));
  }
  await page.close();
  return longest;
}

async function tickNext(page: Page): Promise<number> {
  const { changed } = await tick(page, 0);
  // The app asks how it went.
  const question = page.getByRole('dialog');
  await question.waitFor();
  await page.keyboard.press('Escape');
  await question.waitFor({ state: 'hidden' });
  await page.getByRole('checkbox', { checked: true }).first().waitFor({ state: 'hidden' });
  return changed;
}
