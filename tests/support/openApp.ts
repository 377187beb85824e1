import assert from 'node:assert/strict';
import { after, before } from 'node:test';
import { setTimeout } from 'node:timers/promises';
import type { Browser, BrowserContextOptions, Page } from 'playwright-core';
import type { ServiceSettings } from '../../server/core/settings';
import { type TestServer, testServer } from '../../server/testServer';
import { knowNews, launchBrowser, PHONE, signIn } from './browser';
import { PATIENCE_MS } from './patience';

interface Visit {
  /** The account's data; left out, nobody is signed in. */
  scene?: 'empty' | 'everyday' | 'heavy';
  /** An account that is there already, on one more device of its user. */
  email?: string;
  path?: string;
  options?: BrowserContextOptions;
  /** The device has seen no news of this version. */
  isNew?: boolean;
}

export interface Visitor {
  page: Page;
  email: string;
  /** The live connection is there, so the page hears what other devices do from now on. */
  isLive: Promise<void>;
}

/** The built app in a real browser, against a service of its own, for all tests of one file. */
export function openApp(settings: Partial<ServiceSettings> = {}) {
  let server: TestServer;
  let browser: Browser;
  const built = { webDir: process.env.WEB_DIR || 'dist', ...settings };

  before(async () => {
    server = await testServer(built);
    browser = await launchBrowser();
  });
  after(async () => {
    await browser?.close();
    await server?.close();
  });

  return {
    get server() {
      return server;
    },

    /** A new device: nothing stored on it but, with a scene, the session of a new account. */
    async visit({ scene, email, path = '/', options, isNew }: Visit = {}): Promise<Visitor> {
      const context = await browser.newContext({ ...PHONE, ...options });
      context.setDefaultTimeout(PATIENCE_MS);
      const account = scene ? await server.seed(scene, email) : null;
      if (!isNew) await knowNews(context);
      if (account) await signIn(context, account.token);
      const page = await context.newPage();
      const isLive = liveConnection(page);
      await page.goto(new URL(path, server.url).href);
      return { page, email: account?.email ?? '', isLive };
    },

    /** One more instance of the service on the same data, which the test closes. */
    startAnother: (settings: Partial<ServiceSettings> = {}) =>
      testServer({ ...built, dataDir: server.dataDir, ...settings }),

    /** Ends the service in mid-use; the returned function starts it again at the same address on the same data. */
    async killService(): Promise<() => Promise<void>> {
      const { url, dataDir } = server;
      await server.close();
      return async () => {
        server = await testServer({ ...built, dataDir, port: Number(new URL(url).port) });
      };
    },

    /** Types an address into the sign-in and waits for the field that takes the code. */
    async askForCode(page: Page, email: string): Promise<void> {
      await page.getByLabel('Email').fill(email);
      await page.getByRole('button', { name: 'Continue', exact: true }).click();
      await page.waitForFunction(() => document.querySelector('input[autocomplete="one-time-code"]'));
    },

    mailedCode: (email: string) => server.mailedCode(email),

    /** What the service tells another device of the account, once that is right. */
    async served<T>(email: string, path: string, isRight: (answer: T) => unknown): Promise<T> {
      const user = await server.seed('empty', email);
      for (const end = Date.now() + PATIENCE_MS; ; await setTimeout(250)) {
        const answer: T = (await server.ask('GET', `/api/${path}`, undefined, user)).body.data;
        if (isRight(answer)) return answer;
        assert.ok(Date.now() < end, `${path}: ${JSON.stringify(answer)}`);
      }
    },
  };
}

/** Resolves when the page's next live connection is there. */
export function liveConnection(page: Page): Promise<void> {
  const isThere = new Promise<void>((resolve, reject) => {
    // "40" is the service's word that it knows who is there.
    const hear = (packets: string) => packets.includes('40{"sid"') && resolve();
    page.on('websocket', (socket) => socket.on('framereceived', ({ payload }) => hear(`${payload}`)));
    // The way that the app takes when its first one fails, as beside a service that is just starting.
    page.on('response', async (response) => {
      if (response.url().includes('transport=polling')) hear(await response.text().catch(() => ''));
    });
    const giveUp = () => reject(new Error('No live connection'));
    // The page itself may still have to open.
    void setTimeout(2 * PATIENCE_MS, null, { ref: false }).then(giveUp);
  });
  // Not every journey waits for it.
  isThere.catch(() => {});
  return isThere;
}
