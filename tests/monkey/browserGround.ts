import { join } from 'node:path';
import { setTimeout } from 'node:timers/promises';
import type { BrowserContext, CDPSession, Page } from 'playwright-core';
import { testServer } from '../../server/testServer';
import { ensureLocaleLoaded, i18n } from '../../src/i18n/i18n';
import { LANGUAGES } from '../../src/i18n/languages';
import type { Entry } from '../../src/i18n/translator';
import { knowNews, launchBrowser, PHONE, signIn } from '../support/browser';
import { PATIENCE_MS } from '../support/patience';
import { aboutAnswer, isBadStatus, tellReported } from './faults';
import { findCutTexts } from './findCutTexts';
import { lookAtPage, type PageTarget } from './lookAtPage';
import type { Game, Playground, Sight, Target, TellFault } from './playground';

/** A page that answers nothing for so long hangs. */
const HANGING_MS = 20_000;
/** A screen on which something always moves is taken as it is. */
const MOVING_MS = 5000;
/** What the app notes for its makers, and what a browser says of a network that is gone. */
const EXPECTED_LINES = /^\[|Failed to load resource|WebSocket/;

/** A browser of a phone's size, used by touch, in the language and the look that the seed chooses. */
export async function openBrowserGround({ scene, seed }: Game, tellFault: TellFault): Promise<Playground> {
  const locale = LANGUAGES[seed % LANGUAGES.length]?.id ?? 'en';
  await ensureLocaleLoaded(locale);
  const ownTexts = textsOf(i18n.translations[locale] ?? {}).filter((text) => !text.includes('{{'));
  const server = await testServer({ chatPace: 0, webDir: 'dist' });
  const browser = await launchBrowser();
  let context: BrowserContext | undefined;
  let page: Page;
  let touches: CDPSession;
  let isOnline = true;
  let hasLayer = false;
  /** What the app has told the service and opened elsewhere: some presses do nothing else. */
  let effects = 0;

  const look = async (): Promise<Sight> => {
    for (const end = Date.now() + HANGING_MS; Date.now() < end; await setTimeout(100)) {
      // A page that is just being left answers later, one that hangs never.
      const seen = await Promise.race([page.evaluate(lookAtPage).catch(() => null), setTimeout(HANGING_MS)]);
      if (!seen) continue;
      hasLayer = seen.hasLayer;
      return {
        ...seen,
        address: new URL(page.url()).pathname,
        picture: `${effects} ${seen.picture}`,
        targets: seen.targets.map((target) => targetOf(page, touches, target)),
      };
    }
    tellFault('hang', `the page answers nothing for ${HANGING_MS / 1000} s`);
    await begin();
    return look();
  };

  const rest = async (): Promise<Sight> => {
    if (!page.url().startsWith(server.url)) await begin();
    let sight = await look();
    for (const end = Date.now() + MOVING_MS; Date.now() < end; ) {
      await setTimeout(120);
      const next = await look();
      if (next.picture === sight.picture) return next;
      sight = next;
    }
    return sight;
  };

  async function begin(address = '/'): Promise<void> {
    await context?.close();
    const { id, token } = await server.seed(scene);
    server.service.db.prepare('UPDATE profiles SET preferred_language = ? WHERE user_id = ?').run(locale, id);
    context = await browser.newContext({
      ...PHONE,
      locale,
      isMobile: true,
      colorScheme: seed % 2 ? 'light' : 'dark',
      permissions: ['clipboard-read', 'clipboard-write', 'microphone'],
    });
    context.setDefaultTimeout(PATIENCE_MS);
    // The tests' compiler names functions by a helper that pages lack.
    await context.addInitScript('globalThis.__name = (named) => named');
    await knowNews(context);
    await signIn(context, token);
    page = await context.newPage();
    touches = await context.newCDPSession(page);
    isOnline = true;
    listen(context, page);
    await page.goto(new URL(address, server.url).href);
    await page.locator('[role=tab],[role=button]').filter({ visible: true }).first().waitFor();
  }

  function listen(device: BrowserContext, shown: Page): void {
    // A window of its own, such as the choice of an account, is closed by a user who has changed their mind.
    device.on('page', async (other) => {
      effects++;
      await setTimeout(1000);
      await other.close();
    });
    shown.on('pageerror', ({ name, message, stack }) => {
      // Icons that were first needed without a network: only a browser fetches their fonts so late.
      const isLostFont = name === 'NetworkError' && !isOnline;
      if (isLostFont || !shown.url().startsWith(server.url)) return;
      tellFault('error', (stack || `${name}: ${message}`).slice(0, 1500));
    });
    shown.on('console', (line) => {
      if (line.type() === 'error' && !EXPECTED_LINES.test(line.text()))
        tellFault('console', line.text().slice(0, 800));
    });
    // Choosing a file shows nothing on the page. Half of the users change their mind.
    shown.on('filechooser', async (chooser) => {
      const isChosen = ++effects % 2 === 0;
      await (isChosen ? chooser.setFiles(PICTURE) : chooser.element().evaluate(dismiss)).catch(() => {});
    });
    shown.on('request', (request) => {
      if (request.method() !== 'GET') effects++;
    });
    shown.on('response', async (response) => {
      // What isn't there isn't there at the next try either: that it was asked for again is all that happens.
      if (response.status() === 404) effects++;
      if (!isBadStatus(response.status())) return;
      const request = response.request();
      const text = await response.text().catch(() => '');
      tellFault('request', aboutAnswer(request.method(), response.url(), response.status(), text), {
        sent: request.postData(),
      });
    });
    shown.on('dialog', (dialog) => dialog.accept().catch(() => {}));
  }

  /** A page that is just being left has nothing to say to it. */
  const inPage = <T>(run: (given: T) => void, given: T) =>
    page.evaluate(run as (given: unknown) => void, given).catch(() => {});

  return {
    deeds: {
      back: () =>
        hasLayer ? page.keyboard.press('Escape') : page.goBack({ timeout: 5000 }).catch(() => null),
      async leave({ ms }) {
        await inPage(showPage, false);
        await setTimeout(ms);
        await inPage(showPage, true);
      },
      end: () => (isOnline ? page.reload() : undefined),
      async network({ online = true }) {
        isOnline = online;
        await page.context().setOffline(!online);
      },
      weak: ({ fault }) => server.ask('POST', '/test/faults', fault),
      turn: ({ wide }) => page.setViewportSize(wide ? { width: 844, height: 390 } : PHONE.viewport),
      dark: ({ scheme }) => page.emulateMedia({ colorScheme: scheme }),
      link: ({ to = '/' }) => inPage(goTo, to),
    },
    get isOnline() {
      return isOnline;
    },
    failedScreen: i18n.translateIn(locale)('errors.screen_failed'),
    backAlwaysLeads: false,
    begin,
    look,
    rest,
    async inspect() {
      const find = () => page.evaluate(findCutTexts, ownTexts).catch((): string[] => []);
      const cut = await find();
      if (cut.length === 0) return;
      // What is on its way comes to rest elsewhere.
      await setTimeout(800);
      for (const still of await find()) if (cut.includes(still)) tellFault('cut', `${still} (${locale})`);
    },
    async close() {
      await tellReported(server, tellFault);
      await browser.close();
      await server.close();
    },
  };
}

function targetOf(page: Page, touches: CDPSession, { x, y, label, isField, promises }: PageTarget): Target {
  const press = () => page.touchscreen.tap(x, y);
  // The browser keeps the answer for itself when it takes a touch for a scroll of its own.
  const finger = (
    type: 'touchStart' | 'touchMove' | 'touchEnd',
    ...touchPoints: { x: number; y: number }[]
  ) =>
    Promise.race([
      touches.send('Input.dispatchTouchEvent', { type, touchPoints }).catch(() => {}),
      setTimeout(500),
    ]);
  const deeds: Target['deeds'] = {
    press,
    async pressTwice() {
      await press();
      await press();
    },
    async hold() {
      await finger('touchStart', { x, y });
      await setTimeout(700);
      await finger('touchEnd');
    },
    async swipe({ by: [dx, dy] = [0, 0] }) {
      await finger('touchStart', { x, y });
      for (let part = 1; part <= 8; part++) {
        await finger('touchMove', { x: x + (dx * part) / 8, y: y + (dy * part) / 8 });
        await setTimeout(16);
      }
      await finger('touchEnd');
    },
  };
  if (isField) {
    deeds.type = async ({ text = '' }) => {
      await press();
      await page.keyboard.press('Control+A');
      await page.keyboard.insertText(text);
    };
    deeds.submit = async () => {
      await press();
      await page.keyboard.press('Enter');
    };
  }
  return { label, deeds, promises };
}

const PICTURE = join(import.meta.dirname, '../../assets/images/logo_orange.png');

/** Runs in the page: the user chooses no file after all. */
const dismiss = (input: Element) => input.dispatchEvent(new Event('cancel'));

/** Runs in the page: the user comes to it, or leaves for another one. */
function showPage(isShown: boolean): void {
  const state = isShown ? 'visible' : 'hidden';
  Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
  Object.defineProperty(document, 'hidden', { value: !isShown, configurable: true });
  document.dispatchEvent(new Event('visibilitychange'));
}

/** Runs in the page: goes to an address without loading the page anew. */
function goTo(address: string): void {
  history.pushState(null, '', address);
  dispatchEvent(new PopStateEvent('popstate'));
}

/** All that the app itself says in a language. */
const textsOf = (entry: Entry): string[] =>
  typeof entry === 'string' ? [entry] : Object.values(entry).flatMap(textsOf);
