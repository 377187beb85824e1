import type { MessageImage } from '@/domain/chat/chatMessage';
import type { DMMessage } from '@/domain/messages/directMessage';
import type { DirectMessageEvent } from '@/domain/socket/protocol';
import { apiClient, type RequestOptions } from '@/services/http/apiClient';
import { demandPayload, payloadOf } from '@/services/http/payloadOf';
import { REQUEST_ID } from '@/services/http/requestId';

type ToldMessage = DirectMessageEvent['payload']['message'];

export interface OutgoingMessage {
  /** Given by the device, and kept by the service. */
  name: string;
  conversationId: string;
  /** May be empty beside pictures. */
  message: string;
  images?: MessageImage[];
}

/** What the user may say to the support about their wish to write. */
export type FeedbackType = 'bug' | 'feature' | 'other';

export interface ChosenFeedbackType {
  conversationId: string;
  feedbackType: FeedbackType;
  locale: string;
}

export const PAGE_SIZE = 20;

/** Page 1 has the newest messages, each page the newest first. */
export async function getDirectHistory(
  conversationId: string,
  page: number,
): Promise<{ messages: DMMessage[]; hasMore: boolean }> {
  const params = { conversationId, page, pageSize: PAGE_SIZE };
  const { messages = [], hasMore } = await demandPayload<{ messages?: ToldMessage[]; hasMore?: boolean }>(
    'errors.api.fetch_failed',
    apiClient.get('/api/dm/history', { params }),
  );
  return { messages: messages.map((message) => readMessage(conversationId, message)), hasMore: !!hasMore };
}

export const readMessage = (conversationId: string, { timestamp, ...message }: ToldMessage): DMMessage => ({
  ...message,
  conversationId,
  timestamp: new Date(timestamp),
  _status: 'sent',
});

/** Resolves to the name and the time that the message has at the service, however often it is sent. */
export const postDirectMessage = ({ name, ...message }: OutgoingMessage, { signal }: RequestOptions) =>
  demandPayload<{ clientMessageId?: string; timestamp?: string }>(
    'errors.api.save_failed',
    apiClient.post('/api/dm/send', message, { signal, headers: { [REQUEST_ID]: name } }),
  );

/** Nothing depends on it: the next look at the conversation says it again. */
export async function markDirectRead(conversationId: string): Promise<void> {
  await apiClient.post('/api/dm/mark-read', { conversationId }).catch(() => undefined);
}

export const postFeedbackType = (chosen: ChosenFeedbackType, options: RequestOptions) =>
  payloadOf('errors.api.save_failed', apiClient.post('/api/conversations/dm/feedback-type', chosen, options));

/** Of one conversation, or of all. */
export async function getDirectUnreadCount(conversationId?: string): Promise<number> {
  const request = conversationId
    ? apiClient.get('/api/dm/unread-count', { params: { conversationId } })
    : apiClient.get('/api/dm/total-unread-count');
  return (await demandPayload<{ unreadCount: number }>('errors.api.fetch_failed', request)).unreadCount;
}
