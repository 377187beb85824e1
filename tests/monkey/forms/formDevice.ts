import type { Browser } from 'playwright-core';
import type { TestServer } from '../../../server/testServer';
import { knowNews, PHONE, signIn } from '../../support/browser';
import { PATIENCE_MS, until } from '../../support/patience';
import { lookAtPage } from '../lookAtPage';
import type { Step } from '../playground';
import { readForm, untilStill } from './readForm';

/** How long a screen may move before it is taken as it is. */
const MOVING_MS = 2000;

export interface Zones {
  /** Where the device is. */
  device: string;
  /** What its user's profile says. */
  profile: string;
}

export type FormDevice = Awaited<ReturnType<typeof openFormDevice>>;

/** A browser so high that a whole form can be seen in it, with a new user. */
export async function openFormDevice(server: TestServer, browser: Browser, { device, profile }: Zones) {
  const { token } = await server.seed('everyday', undefined, profile);
  const service = await server.device({ token });
  const context = await browser.newContext({
    ...PHONE,
    viewport: { width: 390, height: 2600 },
    timezoneId: device,
    reducedMotion: 'reduce',
  });
  context.setDefaultTimeout(PATIENCE_MS);
  await context.addInitScript('globalThis.__name = (named) => named');
  await knowNews(context);
  await signIn(context, token);
  const page = await context.newPage();
  const errors: string[] = [];
  page.on('pageerror', ({ message }) => errors.push(message));
  page.on('filechooser', () => {});
  await page.goto(new URL('/home', server.url).href);
  await page.locator('[role=tab],[role=button]').filter({ visible: true }).first().waitFor();

  const look = () => page.evaluate(lookAtPage);
  type Sight = Awaited<ReturnType<typeof look>>;

  /** What is there once the screen stands and has loaded. */
  async function rest(): Promise<Sight> {
    for (const end = Date.now() + MOVING_MS; ; ) {
      await page.evaluate(untilStill, MOVING_MS);
      const sight = await look();
      if (!sight.isWaiting || Date.now() > end) return sight;
    }
  }

  return {
    service,
    errors,
    look,
    rest,
    read: () => page.evaluate(readForm),
    /** What the app says is wrong. */
    reasons: () => page.locator('[role=alert]').filter({ visible: true }).allInnerTexts(),
    address: () => new URL(page.url()).pathname,
    /** Goes to an address without loading the page anew. */
    async go(address: string, params: Record<string, unknown> = {}): Promise<Sight> {
      const known = Object.entries(params).filter(([, value]) => value !== null && value !== undefined);
      const query = new URLSearchParams(known.map(([name, value]) => [name, String(value)]));
      await page.evaluate(
        (path) => {
          history.pushState(null, '', path);
          dispatchEvent(new PopStateEvent('popstate'));
        },
        query.size > 0 ? `${address}?${query}` : address,
      );
      await until(address, () => new URL(page.url()).pathname === address);
      return rest();
    },
    /** Opens a form; its screen may have to load. */
    async open(address: string, params?: Record<string, unknown>): Promise<Sight> {
      let sight = await this.go(address, params);
      await until('the form', async () => {
        const isThere = sight.targets.some(({ isField }) => isField);
        if (!isThere) sight = await rest();
        return isThere;
      });
      return sight;
    },
    /** Answers whether there was something to do it with. */
    async take(step: Step, { targets }: Sight): Promise<boolean> {
      const same = targets.filter(({ label }) => label === step.on);
      const target = same[step.nth ?? 0] ?? same[0];
      if (!target) return false;
      await page.mouse.click(target.x, target.y);
      if (step.do === 'type') {
        await page.keyboard.press('ControlOrMeta+A');
        if (step.text) await page.keyboard.insertText(step.text);
        else await page.keyboard.press('Delete');
      }
      if (step.do === 'swipe') {
        const [, far = 0] = step.by ?? [];
        for (let count = 0; count < Math.abs(far); count++) {
          await page.keyboard.press(far > 0 ? 'ArrowUp' : 'ArrowDown');
        }
      }
      return true;
    },
    /** What stands in a field. */
    valueAt: ({ x, y }: { x: number; y: number }): Promise<string> =>
      page.evaluate((at) => (document.elementFromPoint(at.x, at.y) as HTMLInputElement | null)?.value ?? '', {
        x,
        y,
      }),
    back: () => page.goBack({ timeout: 5000 }).catch(() => null),
    close: () => context.close(),
  };
}
