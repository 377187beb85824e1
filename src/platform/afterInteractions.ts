import { clock } from './clock';

type IdleCallback = (task: () => void, options?: { timeout: number }) => number;

const idle = globalThis as { requestIdleCallback?: IdleCallback; cancelIdleCallback?: (id: number) => void };

const LONGEST_WAIT_MS = 3000;

/**
 * Runs a task once the running interactions and animations have finished and the device is idle, then
 * `delayMs` later. The returned function cancels it.
 */
export function afterInteractions(task: () => void, delayMs = 0): () => void {
  let timer: ReturnType<typeof clock.setTimeout> | null = null;
  let request: number | null = null;
  const settled = () => {
    request = null;
    if (delayMs > 0) timer = clock.setTimeout(task, delayMs);
    else task();
  };
  if (idle.requestIdleCallback) request = idle.requestIdleCallback(settled, { timeout: LONGEST_WAIT_MS });
  else timer = clock.setTimeout(settled, 0);
  return () => {
    if (request !== null) idle.cancelIdleCallback?.(request);
    clock.clearTimeout(timer);
  };
}
