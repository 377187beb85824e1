import type { ChatMessageMetadata } from '@/domain/chat/chatMetadata';
import { clock } from '@/platform/clock';
import { useChatStore } from '@/store/chat/chat';
import { useIsAssistantTyping } from '@/store/chat/chatTyping';
import { resolveConversationAlias } from '@/store/chat/conversationIds';
import { deleteMessage } from '@/sync/chat/deleteMessage';
import { useAwaitsReply } from './useAwaitsReply';
import { type ChatRuntimeOptions, useChatMessageRuntime } from './useChatMessageRuntime';
import { useStreamingChatMessages } from './useStreamingChatMessages';
import { useTurnRewrite } from './useTurnRewrite';

/** What a chat screen does with the messages of its conversation. */
export function useChatMessages(options: ChatRuntimeOptions) {
  const { conversationId, currentUserAvatarUrl: userAvatarUrl, currentUsername: username } = options;
  const runtime = useChatMessageRuntime(options);
  const { handleSendStreamingMessage, handleRetryStreamingMessage } = useStreamingChatMessages(runtime);
  const { handleRewriteTurn } = useTurnRewrite(runtime);
  const isTyping = useIsAssistantTyping(conversationId);
  const awaitsReply = useAwaitsReply(conversationId);
  const isStreaming = useChatStore(
    ({ streamingMessageIds }) => resolveConversationAlias(conversationId ?? '') in streamingMessageIds,
  );

  /** Shows a message that the service never gets. */
  const addLocal = (id: string, content: string, metadata?: ChatMessageMetadata) => {
    const { currentConversationId, addMessageToConversation } = useChatStore.getState();
    addMessageToConversation(conversationId || currentConversationId || '', {
      id,
      content,
      isUser: id.startsWith('user-'),
      timestamp: new Date(clock.now()),
      ...(id.startsWith('user-') && { clientMessageId: id }),
      metadata,
      userAvatarUrl,
      username,
    });
  };

  return {
    /** The assistant works on an answer that doesn't show yet. */
    isTyping: isTyping || awaitsReply,
    isStreaming,
    handleSendStreamingMessage,
    handleRetryMessage: handleRetryStreamingMessage,
    handleRewriteTurn,
    handleDeleteMessage: (messageId: string) => deleteMessage(conversationId, messageId),
    addSystemMessage: (content: string, metadata?: ChatMessageMetadata) =>
      addLocal(`system-${clock.now()}`, content, metadata),
    addUserMessage: (content: string) => addLocal(`user-${clock.now()}`, content),
    onUserActivity: runtime.onUserActivity,
  };
}
