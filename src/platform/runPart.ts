import { afterInteractions } from './afterInteractions';

/** What it returns may be the function that ends it. */
export type StartPart = () => unknown;

const RETRY_MS = 5000;

/** Loads a part of the app once the app is idle, and starts it. Returns the function that ends it. */
export function runPart(name: string, load: () => Promise<StartPart>): () => void {
  let end: unknown;
  const attempt = async () => {
    let start: StartPart;
    try {
      start = await load();
    } catch {
      // Its code can't be had just now.
      if (!isOver) cancel = afterInteractions(attempt, RETRY_MS);
      return;
    }
    if (isOver) return;
    try {
      end = start();
      await end;
    } catch (error) {
      console.warn(`[App] ${name} failed:`, error instanceof Error ? error.message : error);
    }
  };
  let isOver = false;
  let cancel = afterInteractions(attempt);
  return () => {
    isOver = true;
    cancel();
    if (typeof end === 'function') end();
  };
}
