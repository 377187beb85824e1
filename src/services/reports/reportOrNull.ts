import { payloadOf } from '@/services/http/payloadOf';
import { unlessUnknown } from '@/services/http/unlessUnknown';

/** Null only when the service itself says that there is no such report; any other failure says nothing about it. */
export async function reportOrNull<R>(request: Promise<{ data: unknown }>): Promise<R | null> {
  const found = payloadOf<{ report?: R | null }>('errors.api.fetch_failed', request);
  return (await unlessUnknown(found))?.report ?? null;
}
