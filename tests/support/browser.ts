import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { type Browser, type BrowserContext, chromium } from 'playwright-core';

/** A phone's screen, which the app is made for. */
export const PHONE = { viewport: { width: 390, height: 844 }, hasTouch: true, locale: 'en-US' };

export function launchBrowser(): Promise<Browser> {
  return chromium.launch({ executablePath: findChromium(), args: FLAGS });
}

/** Puts a session on a device before the app runs there for the first time. */
export function signIn(device: BrowserContext, token: string): Promise<unknown> {
  return device.addInitScript(storeSession, token);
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
