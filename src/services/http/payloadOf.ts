import { i18n, type MessageKey } from '@/i18n';

interface Reply<T> {
  success?: boolean;
  data?: T | null;
  error?: string;
}

/**
 * The payload of a reply, null when it is empty. A refusal fails in the service's words, else with the given text;
 * what the HTTP client reports passes through unchanged.
 */
export async function payloadOf<T>(
  fallback: MessageKey,
  request: Promise<{ data: unknown }>,
): Promise<T | null> {
  const reply = (await request).data as Reply<T> | null | undefined;
  if (reply?.success) return reply.data ?? null;
  throw reply?.error ? new ServiceRefusal(reply.error) : new Error(i18n.t(fallback));
}

/** The same for a reply that is worth nothing without a payload. */
export async function demandPayload<T>(
  fallback: MessageKey,
  request: Promise<{ data: unknown }>,
): Promise<T> {
  const payload = await payloadOf<T>(fallback, request);
  if (payload === null) throw new Error(i18n.t(fallback));
  return payload;
}

/** A refusal in the service's own words; any other failure's text comes from the app or its libraries. */
export class ServiceRefusal extends Error {
  override name = 'ServiceRefusal';

  constructor(
    message: string,
    readonly status?: number,
  ) {
    super(message);
  }
}
