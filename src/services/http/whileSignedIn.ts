import type { GenericAbortSignal } from 'axios';
import { useAuthStore } from '@/store/account/auth';
import { createSessionExpiredError } from './sessionErrors';

const running = new Set<() => void>();

/**
 * Runs a request until its caller or its user gives it up. Whoever leaves ends all of theirs at once: what callers do
 * about a failure, such as putting old records back, then happens before the device is cleared and not after it.
 */
export async function whileSignedIn<T>(
  given: GenericAbortSignal | undefined,
  run: (signal: AbortSignal) => Promise<T>,
): Promise<T> {
  const end = new AbortController();
  const abort = () => end.abort();
  let hasLeft = false;
  const leave = () => {
    hasLeft = true;
    abort();
  };
  if (given?.aborted) abort();
  given?.addEventListener?.('abort', abort);
  running.add(leave);
  try {
    return await run(end.signal);
  } catch (error) {
    throw hasLeft ? createSessionExpiredError() : error;
  } finally {
    running.delete(leave);
    given?.removeEventListener?.('abort', abort);
  }
}

useAuthStore.subscribe(({ user }, { user: last }) => {
  if (last && user?.id !== last.id) for (const leave of [...running]) leave();
});
