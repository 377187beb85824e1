import type { AiReaction } from '@/domain/chat/chatMetadata';
import type { AiReactionNews } from '@/domain/chat/chatTurn';
import { clock } from '@/platform/clock';
import { useChatStore } from './chat';
import { hasAnyId } from './chatState';

/** Shows the assistant's reaction on the user's message; the first of the ids that is found names it. */
export function applyAiReaction(
  conversationId: string,
  { emoji, userClientMessageId, userMessageId }: AiReactionNews,
  fallbackMessageId?: string,
): void {
  if (!emoji) return;
  const { getConversationCache, patchMessageMetadata } = useChatStore.getState();
  const { messages } = getConversationCache(conversationId);
  for (const id of [userClientMessageId, userMessageId, fallbackMessageId]) {
    const message = id && messages.find(hasAnyId(id));
    if (!message) continue;
    const held = message.metadata?.aiReaction;
    if (isStoredAiReaction(held) && held.emoji === emoji) return;
    const createdAt = new Date(clock.now()).toISOString();
    patchMessageMetadata(conversationId, id, { aiReaction: { emoji, createdAt } });
    return;
  }
}

export const isStoredAiReaction = (value: unknown): value is AiReaction => {
  const { emoji } = Object(value) as Partial<AiReaction>;
  return typeof emoji === 'string' && emoji !== '';
};
