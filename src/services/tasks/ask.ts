import type { MessageKey } from '@/i18n';
import { demandPayload, payloadOf } from '@/services/http/payloadOf';

type Request = Promise<{ data: unknown }>;

/** The payload of a task endpoint's reply; a failure is noted for developers and passed on. */
export const ask = <T>(fallback: MessageKey, request: Request): Promise<T | null> =>
  noting(payloadOf(fallback, request));

/** The same for a reply that is worth nothing without a payload. */
export const demand = <T>(fallback: MessageKey, request: Request): Promise<T> =>
  noting(demandPayload(fallback, request));

export function noted(error: unknown): unknown {
  console.log('[TaskService]', error instanceof Error ? error.message : 'request failed');
  return error;
}

async function noting<T>(work: Promise<T>): Promise<T> {
  try {
    return await work;
  } catch (error) {
    throw noted(error);
  }
}
