import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from 'playwright-core';

const FOLDER = join(import.meta.dirname, '../../src/routes');

/** An address for every screen that the signed-in app can show. */
export const screenAddresses = (): string[] => screenFiles().map(addressOfFile);

/** Those that are for the app's users and not for its makers. */
export const usersScreens = (): string[] =>
  screenFiles()
    .filter((file) => !/design-sheet|loading/.test(file))
    .map(addressOfFile);

const screenFiles = () =>
  readdirSync(FOLDER, { recursive: true, encoding: 'utf8' }).filter(
    (file) => file.endsWith('.tsx') && !/_layout|\+not-found|\(auth\)|\(onboarding\)|^index/.test(file),
  );

const addressOfFile = (file: string) => addressOf(file.replace('.tsx', '').replaceAll('\\', '/'));

/** The address of a route, which is named as its file. */
export function addressOf(route: string): string {
  return `/${route.replace(/\/index$/, '').replace(/\([^)]*\)\//g, '')}`.replaceAll(/\[\w+\]/g, '1');
}

const TITLE = ':is(h1,h2,[role=heading])';

/** Goes to an address without loading the page anew, and waits for its screen. */
export async function follow(page: Page, address: string): Promise<void> {
  await page.evaluate(
    ([path, title]) => {
      for (const left of document.querySelectorAll(title)) left.setAttribute('data-left', '');
      history.pushState(null, '', path);
      dispatchEvent(new PopStateEvent('popstate'));
    },
    [address, TITLE] as const,
  );
  // Only the waiting screen has no title.
  const sign = address === '/loading' ? '[role=progressbar]' : `${TITLE}:not([data-left])`;
  await page.locator(sign).filter({ visible: true }).first().waitFor();
}
