import type { Page } from 'playwright-core';
import { until } from './patience';

/** Every request to the service except for signing in and out. */
export const REQUESTS = /\/api\/(?!v2)/;

/** Lets the service act on all that the app asks for, and keeps its answers back. */
export async function holdAnswers(page: Page) {
  const held: { path: string; answer: () => Promise<void> }[] = [];
  await page.route(REQUESTS, async (route) => {
    const response = await route.fetch();
    const path = new URL(route.request().url()).pathname;
    held.push({ path, answer: () => route.fulfill({ response }) });
  });
  return {
    asked: (path: string) => until(path, () => held.some((request) => request.path === path)),
    async release() {
      await Promise.all(held.map(({ answer }) => answer()));
      await page.unroute(REQUESTS);
    },
  };
}
