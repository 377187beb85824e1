import { isAppActive, onAppActive } from '@/platform/appState';
import { clock } from '@/platform/clock';
import { onNetworkEvent } from '@/platform/networkEvents';
import { debugLog } from '@/store/shell/debug';
import { getApiUrl } from './http/apiLines';
import { onServiceAnswer } from './http/appTraffic';
import { fetchInTime } from './http/fetchInTime';

const TIMEOUT_MS = 5000;
const RETRY_MS = [3000, 5000, 10_000, 20_000];

const suspicionListeners = new Set<() => void>();
const recoveryListeners = new Set<() => void>();

/** To be called where the app finds the service silent: a request without an answer, a lost socket. */
export function suspectOutage(): void {
  for (const listener of suspicionListeners) listener();
}

/** Calls the listener whenever the service can be reached again; returns the function that ends it. */
export function onServiceRecovered(listener: () => void): () => void {
  recoveryListeners.add(listener);
  return () => recoveryListeners.delete(listener);
}

/**
 * Watches whether the service can be reached. It is asked when the app returns to the foreground, when the
 * device's connection changes and when something suspects an outage, and from then on again and again, ever
 * more calmly, until it answers.
 */
export function watchReachability(report: (isReachable: boolean) => void) {
  let isReachable = true;
  let isStopped = false;
  let isChecking = false;
  let failures = 0;
  let retry: ReturnType<typeof clock.setTimeout> | null = null;

  const check = async () => {
    if (isChecking || isStopped) return;
    isChecking = true;
    clock.clearTimeout(retry);
    const result = await askHealth();
    isChecking = false;
    if (isStopped) return;
    const hasRecovered = result && !isReachable;
    isReachable = result;
    failures = result ? 0 : failures + 1;
    report(result);
    if (!result) retry = clock.setTimeout(checkAgain, RETRY_MS[Math.min(failures, RETRY_MS.length) - 1] ?? 0);
    if (hasRecovered) for (const listener of recoveryListeners) listener();
  };
  // In the background nobody waits; the return to the foreground asks by itself.
  const checkAgain = () => {
    if (isAppActive()) void check();
  };
  const checkIf = (expected: boolean) => () => {
    if (isReachable === expected) void check();
  };

  const suspect = checkIf(true);
  suspicionListeners.add(suspect);
  const ends = [
    () => suspicionListeners.delete(suspect),
    onServiceAnswer(checkIf(false)),
    onAppActive(check),
    watchDevice(check),
  ];
  return {
    check,
    stop() {
      isStopped = true;
      clock.clearTimeout(retry);
      for (const end of ends) end();
    },
  };
}

function watchDevice(listener: () => void): () => void {
  try {
    return onNetworkEvent(listener);
  } catch {
    return () => {};
  }
}

export async function askHealth(): Promise<boolean> {
  const url = `${getApiUrl().replace(/\/$/, '')}/health`;
  const start = clock.now();
  try {
    const options = { cache: 'no-cache', credentials: 'omit' } as const;
    const [{ ok, status }, body] = await fetchInTime(
      url,
      TIMEOUT_MS,
      options,
      async (response) => [response, await response.json().catch(() => null)] as const,
    );
    const elapsed = clock.now() - start;
    const outcome = ok ? 'OK' : 'FAIL';
    debugLog('Network', `Health check: ${outcome} (${elapsed}ms)`, { url, status, elapsed, ...body });
    // A hotel's sign-in answers everything with success.
    return ok && body !== null;
  } catch (error) {
    const elapsed = clock.now() - start;
    const reason = error instanceof Error ? error.message : String(error);
    debugLog('Network', `Health check failed (${elapsed}ms)`, { url, error: reason, elapsed });
    return false;
  }
}
