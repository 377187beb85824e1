/** Every reply of the service. Once flattened, a record's own fields stand beside these. */
export interface ApiEnvelope<T = unknown> {
  /** False when the service refused the request. */
  success: boolean;
  data: T;
  message?: string;
  /** A text for people or a code such as "DUPLICATE_REQUEST_IN_FLIGHT". */
  error?: string;
  meta?: Record<string, unknown>;
}

/**
 * Lets callers read the payload's fields, `success` and `error` from one record. Payload fields of the
 * envelope's names are hidden by it: read those from `data`. What is no envelope comes back unchanged.
 */
export function flattenEnvelope(body: unknown): unknown {
  if (!isEnvelope(body)) return body;
  const { success, data, message, error, meta } = body;
  const envelope = { success, message, error, meta, data, _raw: body };
  if (Array.isArray(data)) return Object.assign(data, envelope);
  if (typeof data === 'object' && data !== null) return { ...data, ...envelope };
  return { value: data, ...envelope };
}

/** The payload of a body, flattened or not; a flattened record is its own payload. */
export function unwrapResponseData<T = unknown>(body: unknown): T {
  if (typeof body !== 'object' || body === null) return body as T;
  const isFlattened =
    'success' in body && 'data' in body && Object.keys(body).some((key) => !ENVELOPE_KEYS.has(key));
  if (isFlattened) return body as T;
  return ((body as { data?: unknown }).data ?? body) as T;
}

/** Whether the service has written it: also a refusal without a payload says whether it is a success. */
export const isOfService = (body: unknown): boolean =>
  typeof body === 'object' && body !== null && 'success' in body;

const ENVELOPE_KEYS = new Set(['success', 'data', 'message', 'error', 'meta', '_raw']);

function isEnvelope(body: unknown): body is ApiEnvelope {
  return (
    typeof body === 'object' && body !== null && !Array.isArray(body) && 'success' in body && 'data' in body
  );
}
