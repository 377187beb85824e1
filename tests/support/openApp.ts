import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { after, before } from 'node:test';
import { type Browser, type BrowserContextOptions, chromium, type Page } from 'playwright-core';
import { type TestServer, testServer } from '../../server/testServer';

interface Visit {
  /** The account's data; left out, nobody is signed in. */
  scene?: 'empty' | 'everyday' | 'heavy';
  path?: string;
  options?: BrowserContextOptions;
}

export interface Visitor {
  page: Page;
  email: string;
}

/** The built app in a real browser, against a service of its own, for all tests of one file. */
export function openApp() {
  let server: TestServer;
  let browser: Browser;
  const phone = { viewport: { width: 390, height: 844 }, hasTouch: true, locale: 'en-US' };

  before(async () => {
    server = await testServer(process.env.WEB_DIR ? { webDir: process.env.WEB_DIR } : {});
    browser = await chromium.launch({ executablePath: findChromium(), args: FLAGS });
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
    async visit({ scene, path = '/', options }: Visit = {}): Promise<Visitor> {
      const context = await browser.newContext({ ...phone, ...options });
      context.setDefaultTimeout(10_000);
      const account = scene ? await server.seed(scene) : null;
      if (account) await context.addInitScript(storeSession, account.token);
      const page = await context.newPage();
      await page.goto(new URL(path, server.url).href);
      return { page, email: account?.email ?? '' };
    },

    /** The newest code that was mailed to an address. */
    async mailedCode(email: string): Promise<string> {
      const code = JSON.stringify(await server.lastMail(email)).match(/\b\d{6}\b/)?.[0];
      if (!code) throw new Error(`No code was mailed to ${email}`);
      return code;
    },
  };
}

/** Runs in the page before the app does; only its first page finds the device without a session. */
function storeSession(token: string) {
  if (window.localStorage.getItem('tests:signedIn')) return;
  window.localStorage.setItem('tests:signedIn', 'true');
  const record = { 'better-auth.session_token': { value: token, expires: null } };
  window.localStorage.setItem('corvanta.secure:corvanta_auth_cookie', JSON.stringify(record));
}

const FLAGS = [
  '--disable-gpu',
  '--disable-quic',
  '--no-first-run',
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
];

function findChromium(): string {
  const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
  const folders = (process.env.PATH ?? '').split(delimiter);
  const found =
    process.env.CHROMIUM ??
    folders.flatMap((folder) => names.map((name) => join(folder, name))).find((file) => existsSync(file));
  if (!found) throw new Error('No Chromium found: install it or name it in the setting CHROMIUM');
  return found;
}
