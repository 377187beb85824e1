import type { GenericAbortSignal } from 'axios';
import { onUserLeft } from '@/store/account/auth';
import { createSessionExpiredError } from './sessionErrors';

const running = new Set<() => void>();

/**
 * Runs a request until its caller or its user gives it up. Whoever leaves ends all of theirs at once, whatever they wait
 * for: what callers do about a failure, such as putting old records back, then happens before the device is cleared, and
 * no answer comes after that.
 */
export async function whileSignedIn<T>(
  given: GenericAbortSignal | undefined,
  run: (signal: AbortSignal) => Promise<T>,
): Promise<T> {
  const end = new AbortController();
  const abort = () => end.abort();
  let leave = abort;
  const left = new Promise<never>((_, reject) => {
    leave = () => {
      reject(createSessionExpiredError());
      abort();
    };
  });
  if (given?.aborted) abort();
  given?.addEventListener?.('abort', abort);
  running.add(leave);
  try {
    return await Promise.race([left, run(end.signal)]);
  } finally {
    running.delete(leave);
    given?.removeEventListener?.('abort', abort);
  }
}

onUserLeft(() => {
  for (const leave of [...running]) leave();
});
