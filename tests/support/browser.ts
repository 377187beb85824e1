import { type Browser, type BrowserContext, chromium } from 'playwright-core';
import { findChromium } from '../../scripts/lib.mjs';
import { USERS_ZONE } from '../../server/testZones';
import { APP_VERSION } from '../../src/platform/configTypes';

/** A phone's screen, which the app is made for, where its user lives. */
export const PHONE = {
  viewport: { width: 390, height: 844 },
  hasTouch: true,
  locale: 'en-US',
  timezoneId: USERS_ZONE,
};

export function launchBrowser(): Promise<Browser> {
  const executablePath = findChromium();
  if (!executablePath) throw new Error('No Chromium found: install it or name it in the setting CHROMIUM');
  return chromium.launch({ executablePath, args: FLAGS });
}

/** Puts a session on a device before the app runs there for the first time. */
export function signIn(device: BrowserContext, token: string): Promise<unknown> {
  return device.addInitScript(storeSession, token);
}

/** Lets a device have seen what is new in this version, which its first visit to the chat would show over it. */
export const knowNews = (device: BrowserContext): Promise<unknown> =>
  device.addInitScript(storeSeenNews, APP_VERSION);

/** The browser answers in turn, so the app finds the record. */
function storeSeenNews(version: string) {
  const opening = indexedDB.open('corvanta', 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore('records');
  opening.onsuccess = () => {
    const writing = opening.result.transaction('records', 'readwrite');
    writing.objectStore('records').put(version, 'lastShownUpdateVersion');
    writing.oncomplete = () => opening.result.close();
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
  // Their microphone beeps once a second.
  '--use-fake-device-for-media-stream',
  // Pages speak to each other, also on a computer without a network.
  '--allow-loopback-in-peer-connection',
  '--disable-gpu',
  '--disable-quic',
  '--no-first-run',
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
];
