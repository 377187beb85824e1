import type { Browser, Page } from 'playwright-core';
import type { TestServer } from '../server/testServer';
import { newDevice } from './device';
import { type Figure, median, round } from './figures';

/** What it costs to take a new device's tasks into the stores, beside reading the same answer as JSON. */
export async function measureFirstPull(browser: Browser, pages: TestServer): Promise<Figure[]> {
  const device = await newDevice(browser);
  const page = await device.newPage();
  await page.goto(new URL('/tasks', pages.url).href);
  await page.waitForFunction(() => 'measureFirstPull' in window);
  const few = await measure(page, 1000);
  const many = await measure(page, 10_000);
  await device.close();
  return [
    {
      what: 'merging a first pull of 10,000 tasks',
      value: many.merge / many.parse,
      unit: '×',
      target: 3,
      parts: `${round(many.merge)} ms; parsing the answer ${round(many.parse)} ms`,
    },
    {
      what: 'cost per task at 10,000 against 1,000',
      value: many.merge / 10 / few.merge,
      unit: '×',
      target: 1.5,
      parts: `${round(many.merge / 10)} µs a task; ${round(few.merge)} µs`,
    },
  ];
}

async function measure(page: Page, count: number) {
  const taken = await page.evaluate(
    (count) =>
      (
        window as unknown as {
          measureFirstPull(count: number): Promise<{ parse: number[]; merge: number[] }>;
        }
      ).measureFirstPull(count),
    count,
  );
  return { parse: median(taken.parse), merge: median(taken.merge) };
}
