import { requestQueue } from '@/sync/requestQueue';

/** The ratings of one message that the service does not have yet. */
export const queuedFeedback = (messageIds: readonly (string | null | undefined)[]) => {
  const ids = messageIds.filter((id) => !!id);
  return requestQueue
    .getSnapshot()
    .filter(
      ({ type, payload }) => type === 'chat_message_feedback' && ids.includes(String(payload.messageId)),
    );
};

/** While this holds, the device knows a message's rating better than the service. */
export const hasPendingFeedback = (...messageIds: (string | null | undefined)[]): boolean =>
  queuedFeedback(messageIds).length > 0;
