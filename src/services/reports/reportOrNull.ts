import { payloadOf } from '@/services/http/payloadOf';
import { statusOf } from '@/sync/networkErrors';

/** Null only when the service itself says that there is no such report; any other failure says nothing about it. */
export async function reportOrNull<R>(request: Promise<{ data: unknown }>): Promise<R | null> {
  try {
    const found = await payloadOf<{ report?: R | null }>('errors.api.fetch_failed', request);
    return found?.report ?? null;
  } catch (error) {
    if (statusOf(error) === 404) return null;
    throw error;
  }
}
