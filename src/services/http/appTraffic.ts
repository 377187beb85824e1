import { clock } from '@/platform/clock';

const QUIET_MS = 500;
const LONGEST_WAIT_MS = 10_000;
const POLL_MS = 250;

let inFlight = 0;
const answeredAt = new Map<string, number>();
const answerListeners = new Set<() => void>();

export function trackRequestStart(): void {
  inFlight++;
}

export function trackRequestEnd(): void {
  inFlight = Math.max(0, inFlight - 1);
}

export const requestsInFlight = (): number => inFlight;

/** Notes that a line has just answered one of the app's requests, with whatever status. */
export function markEndpointResponded(baseUrl: string | undefined): void {
  if (!baseUrl) return;
  answeredAt.set(baseUrl, clock.now());
  for (const listener of answerListeners) listener();
}

export function hasAnsweredSince(baseUrl: string, time: number): boolean {
  return (answeredAt.get(baseUrl) ?? Number.NEGATIVE_INFINITY) >= time;
}

/** Calls the listener at each answer of the service: the surest sign that it can be reached. */
export function onServiceAnswer(listener: () => void): () => void {
  answerListeners.add(listener);
  return () => answerListeners.delete(listener);
}

/** Waits until the app has asked nothing for a moment, but not for ever; resolves with the time waited. */
export function waitForQuiet(): Promise<number> {
  const start = clock.now();
  let quietSince = start;
  return new Promise((resolve) => {
    const check = () => {
      const now = clock.now();
      if (inFlight > 0) quietSince = now;
      const isOver = (inFlight === 0 && now - quietSince >= QUIET_MS) || now - start >= LONGEST_WAIT_MS;
      if (isOver) resolve(now - start);
      else clock.setTimeout(check, POLL_MS);
    };
    check();
  });
}
