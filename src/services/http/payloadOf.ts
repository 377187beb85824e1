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
  request: Promise<{ data: unknown }>,
  fallback: MessageKey,
): Promise<T | null> {
  const reply = (await request).data as Reply<T> | null | undefined;
  if (!reply?.success) throw new Error(reply?.error || i18n.t(fallback));
  return reply.data ?? null;
}
