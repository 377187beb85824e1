import type { ChatMessageRecord } from '@/domain/chat/chatMessage';
import type { ChatMessageRuntime } from '@/domain/chat/chatMessageRuntime';
import { buildUserMessageMetadata, getOptimisticImages } from '@/domain/chat/chatSends';
import type { ChatTurnReply } from '@/domain/chat/chatTurn';
import type { OutboxEntry } from '@/domain/chat/outboxEntry';
import { celebrateIfNeeded } from '@/services/chat/celebrations';
import { markChatContractSupported } from '@/services/chat/chatContract';
import { failureText } from '@/services/failureText';
import { applyAiReaction } from '@/store/chat/aiReaction';
import { useChatStore } from '@/store/chat/chat';
import { isClosedConversation } from '@/store/chat/conversationIds';
import { touchConversationPreview, useConversationStore } from '@/store/chat/conversations';
import { fileTask } from '@/sync/tasks/heldTasks';
import { pullAfterReply } from './pullAfterReply';
import { isLost, isSavedAllTheSame } from './turnFailures';

/** Where a turn takes place, and for which screen. */
export interface TurnPlace {
  /** The service's id. */
  conversationId: string;
  runtime: ChatMessageRuntime;
  voiceSessionId?: string;
}

/** The service has the user's messages. */
export function markSent({ conversationId, runtime }: TurnPlace, entries: readonly OutboxEntry[]): void {
  for (const { tempId, content, options } of entries) {
    const images = getOptimisticImages(options);
    useChatStore.getState().replaceOptimisticMessageInConversation(conversationId, tempId, {
      content,
      isUser: true,
      userAvatarUrl: runtime.currentUserAvatarUrl,
      username: runtime.currentUsername,
      // Its own, not that of the group: a text would take the kind of the picture beside it.
      metadata: buildUserMessageMetadata(options),
      clientMessageId: tempId,
      ...(images && { images }),
    });
  }
}

/** Gives the messages back to the user, with a way to try again. The service may have stored them all the same. */
export function markFailed(
  place: TurnPlace,
  entries: readonly OutboxEntry[],
  error: unknown,
  isSaved = isSavedAllTheSame(error),
): void {
  const { conversationId, runtime } = place;
  if (isClosedConversation(conversationId)) return;
  const text = failureText(error) || runtime.t('chat.toast.send_failed');
  const chat = useChatStore.getState();
  for (const { tempId } of entries) {
    chat.markMessageAsFailedInConversation(conversationId, tempId, text);
    chat.updateMessageInConversation(conversationId, tempId, {
      _isLost: isLost(error),
      ...(isSaved && { _isUnanswered: true }),
    });
  }
  runtime.showError(text);
}

/**
 * Puts a finished reply into the conversation, by `show`, and does what it asks for besides. `reactedTo` is the message
 * that a reaction is for when the reply names none that is here.
 */
export function applyReply(
  place: TurnPlace,
  reply: ChatTurnReply,
  show: (conversationId: string, message: ChatMessageRecord) => void,
  reactedTo?: string,
): void {
  const { conversationId, runtime } = place;
  const message = withVoiceSession(reply.message, place.voiceSessionId);
  const { metadata } = message;
  show(conversationId, message);
  touchConversationPreview(conversationId, message);
  if (reply.aiReaction) applyAiReaction(conversationId, reply.aiReaction, reactedTo);
  if (reply.aiReaction || metadata?.process) markChatContractSupported();
  celebrateIfNeeded(conversationId, message);
  runtime.onAIResponseReceived();
  const { updateConversation } = useConversationStore.getState();
  if (reply.conversationId && reply.generatedTitle) {
    updateConversation(reply.conversationId, { title: reply.generatedTitle });
  }
  if (reply.conversationId && metadata?.planModeComplete) {
    updateConversation(reply.conversationId, { chatMode: null });
  }
  if (metadata?.task && reply.action?.type.includes('TASK')) fileTask(metadata.task);
  if (reply.action) runtime.onActionComplete?.(reply.action);
  pullAfterReply(reply);
}

/** What is said in a call belongs to it. */
export const withVoiceSession = (message: ChatMessageRecord, voiceSessionId?: string): ChatMessageRecord =>
  voiceSessionId ? { ...message, metadata: { ...message.metadata, voiceSessionId } } : message;
