import type { ChatMessageRecord } from '@/domain/chat/chatMessage';
import type { ChatSendOptions, ChatTurnReply } from '@/domain/chat/chatTurn';
import { i18n, type Translate } from '@/i18n';
import { apiClient } from '@/services/http/apiClient';
import { type ServedTurn, toChatTurnReply } from './chatTurnReply';
import { buildChatTurnRequest } from './chatTurnRequest';

const TURN_TIMEOUT_MS = 180_000;

/**
 * Sends a turn as a plain request. `contextMessages` run from the newest on. What the HTTP client reports passes
 * through, so that callers can read the service's answer.
 */
export async function sendMessage(
  message: string,
  translate?: Translate,
  contextMessages?: readonly ChatMessageRecord[],
  clientMessageId?: string,
  options?: ChatSendOptions,
  conversationId?: string,
): Promise<ChatTurnReply> {
  const request = buildChatTurnRequest({
    message,
    contextMessages,
    clientMessageId,
    options,
    conversationId,
  });
  try {
    const { data } = await apiClient.post<ServedTurn & { success?: boolean; error?: string }>(
      '/api/ai/chat',
      request,
      { timeout: TURN_TIMEOUT_MS },
    );
    if (data?.success !== true) throw new Error(`Chat API call failed: ${data?.error || 'Unknown error'}`);
    if (!data.response && !data.action) throw new Error(i18n.t('errors.api.empty_server_response'));
    return toChatTurnReply(data, { translate });
  } catch (error) {
    console.log('Failed to send message:', error instanceof Error ? error.message : 'unknown');
    throw error;
  }
}
