import { clock } from '@/platform/clock';

/**
 * Fetches and reads an answer, and gives up after a while. The limit covers the reading too, or a body that never ends
 * would keep its reader waiting.
 */
export async function fetchInTime<T>(
  url: string,
  limitMs: number,
  { signal, ...init }: RequestInit,
  read: (response: Response) => Promise<T>,
): Promise<T> {
  const attempt = new AbortController();
  const cancel = () => attempt.abort();
  if (signal?.aborted) cancel();
  signal?.addEventListener('abort', cancel);
  const timer = clock.setTimeout(cancel, limitMs);
  try {
    return await read(await fetch(url, { ...init, signal: attempt.signal }));
  } finally {
    clock.clearTimeout(timer);
    signal?.removeEventListener('abort', cancel);
  }
}
