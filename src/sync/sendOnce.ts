import type { RequestOptions } from '@/services/http/apiClient';
import { createRequestId } from '@/services/http/requestId';
import { dropFormDraft, keepFormDraft, readFormDraft } from '@/store/shell/formDrafts';
import { isPassingFailure } from './networkErrors';
import { namedRequest } from './writeHandlers';

/**
 * Sends what makes something new from a form. When the answer was lost and the user tries again with the same content,
 * also after a restart, it goes out under the same name, and the service makes nothing twice.
 */
export async function sendOnce<Answer>(
  form: string,
  content: object,
  send: (options: RequestOptions) => Promise<Answer>,
): Promise<Answer> {
  const attempt = `${form}:attempt`;
  const sent = JSON.stringify(content);
  const last = readFormDraft<{ sent: string; requestId: string }>(attempt);
  const requestId = last?.sent === sent ? last.requestId : createRequestId();
  keepFormDraft(attempt, { sent, requestId });
  try {
    const answer = await send(namedRequest(requestId));
    dropFormDraft(attempt);
    return answer;
  } catch (error) {
    if (!isPassingFailure(error)) dropFormDraft(attempt);
    throw error;
  }
}
