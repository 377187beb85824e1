import type { ChatMessageRecord } from '@/domain/chat/chatMessage';
import { getRecentMessages } from '@/domain/chat/recentMessages';
import { useChatStore } from '@/store/chat/chat';
import { resolveConversationAlias } from '@/store/chat/conversationIds';
import { isPendingSend } from './pendingSends';

/** What is spoken stays short. */
export const VOICE_CONTEXT_MESSAGE_LIMIT = 6;
/** How long a turn waits for the live connection before it goes out as plain requests. */
export const STREAM_RECONNECT_WAIT_MS = 3000;
/** How long a streamed turn may take before it is finished by a plain request. */
export const STREAM_SETTLE_TIMEOUT_MS = 180_000;

/** Where a message goes: to that conversation, else to the one on screen. */
export const resolveTargetConversationId = (conversationId: string | null | undefined): string | null =>
  resolveConversationAlias(conversationId) ||
  resolveConversationAlias(useChatStore.getState().currentConversationId);

/** What the assistant reads again for a turn, the newest first. With `excludePending` without what still waits for its own. */
export function getChatContextMessages(
  messages: readonly ChatMessageRecord[],
  dayStartMinute: number,
  isMainConversation: boolean,
  voiceMode: boolean,
  excludePending = false,
): ChatMessageRecord[] {
  const isPending = ({ id, clientMessageId }: ChatMessageRecord) =>
    isPendingSend(id) || isPendingSend(clientMessageId);
  const told = excludePending ? messages.filter((message) => !isPending(message)) : messages;
  const recent = getRecentMessages(told, dayStartMinute, isMainConversation);
  return voiceMode ? recent.slice(0, VOICE_CONTEXT_MESSAGE_LIMIT) : recent;
}
