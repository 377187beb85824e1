import type { Browser, BrowserContext, Page } from 'playwright-core';
import type { TestServer } from '../server/testServer';
import { knowNews, PHONE, signIn } from '../tests/support/browser';
import { SET_CLOCK, seedUser, ZONE } from './playedTime';

type Scene = 'everyday' | 'heavy';

/** How long anything may take to come: a screen that has changed its texts is to be noticed soon. */
const PATIENCE_MS = 15_000;
/** What the app needs to fetch and to store everything that it wants to have on the device. */
const SETTLED_MS = 6000;

export async function newDevice(browser: Browser): Promise<BrowserContext> {
  const device = await browser.newContext({ ...PHONE, timezoneId: ZONE });
  device.setDefaultTimeout(PATIENCE_MS);
  await device.addInitScript(SET_CLOCK);
  // What the compiler wraps around named functions, also around those that run in the page.
  await device.addInitScript('globalThis.__name = (value) => value');
  await knowNews(device);
  return device;
}

/**
 * A device on which the app has been used: somebody is signed in, and their data is there. `prepare` adds to that data
 * before.
 */
export async function usedDevice(
  browser: Browser,
  server: TestServer,
  scene: Scene,
  prepare: (token: string) => Promise<unknown> = async () => {},
): Promise<BrowserContext> {
  const device = await newDevice(browser);
  const { token } = await seedUser(server, scene);
  await prepare(token);
  await signIn(device, token);
  const page = await device.newPage();
  await page.goto(server.url);
  await page.waitForURL('**/home');
  await page.waitForTimeout(SETTLED_MS);
  await page.close();
  return device;
}

/** How long each frame took while something is done in a page, and for a while after it. */
export async function framesDuring(
  page: Page,
  act: () => Promise<unknown>,
  restMs: number,
): Promise<number[]> {
  const recording = await page.evaluateHandle(() => {
    const frames: number[] = [];
    let last = performance.now();
    const next = (now: number) => {
      frames.push(now - last);
      last = now;
      requestAnimationFrame(next);
    };
    requestAnimationFrame((now) => {
      last = now;
      requestAnimationFrame(next);
    });
    return frames;
  });
  await act();
  await page.waitForTimeout(restMs);
  return recording.jsonValue();
}
