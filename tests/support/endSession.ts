import type { Page } from 'playwright-core';
import type { TestServer } from '../../server/testServer';

/** Ends the page's session from elsewhere, as a changed password does; the app finds out at its next request. */
export async function endSession(server: TestServer, page: Page): Promise<void> {
  const record = await page.evaluate(() => localStorage.getItem('corvanta.secure:corvanta_auth_cookie'));
  const token = /"value":"([^"]+)/.exec(record ?? '')?.[1];
  await server.ask('POST', '/api/v2/auth/sign-out', {}, { token });
}
