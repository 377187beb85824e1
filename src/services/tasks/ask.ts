import { i18n, type MessageKey } from '@/i18n';
import { payloadOf } from '@/services/http/payloadOf';

/** The payload of a task endpoint's reply; a failure is noted for developers and passed on. */
export async function ask<T>(fallback: MessageKey, request: Promise<{ data: unknown }>): Promise<T | null> {
  try {
    return await payloadOf<T>(request, fallback);
  } catch (error) {
    throw noted(error);
  }
}

/** The same for a reply that is worth nothing without a payload. */
export async function demand<T>(fallback: MessageKey, request: Promise<{ data: unknown }>): Promise<T> {
  const payload = await ask<T>(fallback, request);
  if (payload === null) throw noted(new Error(i18n.t(fallback)));
  return payload;
}

export function noted(error: unknown): unknown {
  console.log('[TaskService]', error instanceof Error ? error.message : 'request failed');
  return error;
}
