import type { RequestOptions } from '@/services/http/apiClient';
import { isPassingFailure, statusOf } from './networkErrors';
import { requestQueue } from './requestQueue';
import { usersWork } from './usersWork';
import { namedRequest, type PayloadOf, type RequestType } from './writeHandlers';

/** The last direct attempt in each line. */
const attempts = new Map<string, Promise<unknown>>();

/**
 * Sends a write at once, and leaves it to the queue when it does not get through. The queue holds it from the
 * beginning, under the same name for the service: neither a crash nor a lost answer loses or doubles it. Resolves to
 * the answer, or to null when the write waits; a refusal is thrown, and the write is over. Writes of one `line` never
 * overtake each other.
 */
export async function sendOrQueue<Type extends RequestType, Answer extends object>(
  type: Type,
  payload: PayloadOf<Type>,
  send: (options: RequestOptions) => Promise<Answer>,
  line: string,
): Promise<Answer | null> {
  const before = attempts.get(line);
  const attempt = sendInTurn(type, payload, send, line, before);
  const end = attempt.catch(() => undefined);
  attempts.set(line, end);
  try {
    return await attempt;
  } finally {
    if (attempts.get(line) === end) attempts.delete(line);
    // Later writes of the line have waited for this one.
    void requestQueue.processQueue();
  }
}

async function sendInTurn<Type extends RequestType, Answer extends object>(
  type: Type,
  payload: PayloadOf<Type>,
  send: (options: RequestOptions) => Promise<Answer>,
  line: string,
  before: Promise<unknown> | undefined,
): Promise<Answer | null> {
  const isStillThere = usersWork();
  const id = await requestQueue.enqueue(type, payload, { isBeingSent: true, line });
  await before;
  const first = requestQueue.getSnapshot().find((item) => item.line === line);
  if (!isStillThere() || (first && first.id !== id)) {
    await requestQueue.putBack(id);
    return null;
  }
  try {
    const answer = await send(namedRequest(id));
    void requestQueue.settle(id);
    return answer;
  } catch (error) {
    // A service in trouble is asked again before the write is given up.
    const isRefusal = !isPassingFailure(error) && (statusOf(error) ?? 0) < 500;
    if (isRefusal) await requestQueue.remove(id);
    else await requestQueue.putBack(id);
    if (isRefusal) throw error;
    return null;
  }
}
