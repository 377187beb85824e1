import type { Browser, Page } from 'playwright-core';
import type { TestServer } from '../server/testServer';
import { framesDuring, newDevice } from './device';
import { type Figure, round } from './figures';

const SPEED = 2400;
const DISTANCE = 12_000;

/** How many of a screen's frames a long list keeps while it is scrolled on and on. */
export async function measureScrolling(browser: Browser, pages: TestServer): Promise<Figure[]> {
  const device = await newDevice(browser);
  const page = await device.newPage();
  await page.goto(new URL('/list', pages.url).href);
  await page.getByText('Row 5', { exact: true }).waitFor();
  await page.waitForTimeout(1000);
  const atRest = frameRate(await framesDuring(page, () => page.waitForTimeout(2000), 0));
  const scrolling = frameRate(await framesDuring(page, () => scroll(page), 0));
  await device.close();
  return [
    {
      what: 'frames lost while 1,000 rows scroll',
      value: Math.max(0, 100 * (1 - scrolling / atRest)),
      unit: '%',
      target: 5,
      parts: `${round(scrolling)} frames a second; ${round(atRest)} at rest`,
    },
  ];
}

async function scroll(page: Page): Promise<void> {
  const session = await page.context().newCDPSession(page);
  await session.send('Input.synthesizeScrollGesture', {
    x: 200,
    y: 600,
    yDistance: -DISTANCE,
    speed: SPEED,
    gestureSourceType: 'mouse',
  });
  if (!(await page.getByText(/^Row [1-9]\d\d$/).count())) throw new Error('The list did not scroll');
}

const frameRate = (frames: number[]) =>
  (1000 * frames.length) / frames.reduce((sum, frame) => sum + frame, 0);
