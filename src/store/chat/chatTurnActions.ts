import type { ChatMessageRecord } from '@/domain/chat/chatMessage';
import type { ChatMessageActions } from '@/domain/chat/chatMessageActions';
import { isTempConversationId } from '@/domain/chat/conversation';
import { timeAbove } from '@/domain/chat/messageOrder';
import {
  cacheOf,
  changedCache,
  changedMessages,
  type GetChat,
  type SetChat,
  type TurnActions,
} from './chatState';
import { touchConversationPreview } from './conversations';
import { noteDeletedMessage } from './deletedMessages';

type Actions = TurnActions &
  Pick<
    ChatMessageActions,
    | 'addOptimisticMessageToConversation'
    | 'replaceOptimisticMessageInConversation'
    | 'markMessageAsFailedInConversation'
    | 'markMessageAsRetryingInConversation'
    | 'deleteMessageInConversation'
  >;
type Change = (message: ChatMessageRecord) => ChatMessageRecord;

/** The way of a user's message: shown at once, then sent or failed, and sent again. */
export function createTurnActions(set: SetChat, get: GetChat): Actions {
  const change = (conversationId: string, isMeant: (message: ChatMessageRecord) => boolean, make: Change) => {
    const messages = changedMessages(cacheOf(get(), conversationId).messages, isMeant, make);
    if (messages) set(changedCache(get(), conversationId, { messages }));
  };
  const remove = (conversationId: string, goes: (message: ChatMessageRecord) => boolean) => {
    const { messages } = cacheOf(get(), conversationId);
    const left = messages.filter((message) => !goes(message));
    if (left.length < messages.length) set(changedCache(get(), conversationId, { messages: left }));
  };
  const current = () => get().currentConversationId ?? '';

  return {
    addOptimisticMessage: (message) => get().addOptimisticMessageToConversation(current(), message),
    addOptimisticMessageToConversation(conversationId, message) {
      const { messages } = cacheOf(get(), conversationId);
      const shown: ChatMessageRecord = {
        ...message,
        timestamp: timeAbove(messages, message.timestamp),
        clientMessageId: message.clientMessageId ?? message.id,
        _isOptimistic: true,
        _tempId: message.id,
        _status: 'sending',
        _canRetry: false,
        _retryCount: 0,
      };
      set(changedCache(get(), conversationId, { messages: [shown, ...messages] }));
      // By its last message a new chat shows that it is not empty, and stays when the user leaves it.
      if (isTempConversationId(conversationId)) touchConversationPreview(conversationId, shown);
    },
    removeOptimisticMessage: (tempId) => remove(current(), ({ _tempId }) => _tempId === tempId),
    replaceOptimisticMessage: (tempId, confirmed) =>
      get().replaceOptimisticMessageInConversation(current(), tempId, confirmed),
    replaceOptimisticMessageInConversation: (conversationId, tempId, confirmed) =>
      change(
        conversationId,
        ({ _tempId }) => !!tempId && _tempId === tempId,
        (message) => confirm(message, confirmed),
      ),
    markMessageAsFailed: (messageId, error) =>
      get().markMessageAsFailedInConversation(current(), messageId, error),
    markMessageAsFailedInConversation: (conversationId, messageId, error) =>
      change(conversationId, isSentAs(messageId), failed(error)),
    markMessageAsRetrying: (messageId) => get().markMessageAsRetryingInConversation(current(), messageId),
    markMessageAsRetryingInConversation: (conversationId, messageId) =>
      change(conversationId, isSentAs(messageId), (message) => ({
        ...message,
        _status: 'sending',
        _canRetry: false,
        _retryCount: (message._retryCount ?? 0) + 1,
      })),
    deleteMessage: (messageId) => get().deleteMessageInConversation(current(), messageId),
    deleteMessageInConversation(conversationId, messageId) {
      const isMeant = isSentAs(messageId);
      noteDeletedMessage(messageId, cacheOf(get(), conversationId).messages.filter(isMeant));
      remove(conversationId, isMeant);
    },
    failLeftOverSends(conversationId, error) {
      const { leftOverSends } = get();
      const isLeftOver = ({ id, _status }: ChatMessageRecord) =>
        _status === 'sending' && leftOverSends.has(id);
      change(conversationId, isLeftOver, (message) => ({ ...failed(error)(message), _isLost: true }));
    },
  };
}

const isSentAs = (messageId: string) => (message: ChatMessageRecord) =>
  !!messageId && (message.id === messageId || message._tempId === messageId);

const failed =
  (error: string): Change =>
  (message) => ({
    ...message,
    _status: 'failed',
    _error: error,
    _canRetry: true,
    _retryCount: message._retryCount ?? 0,
  });

function confirm(message: ChatMessageRecord, confirmed: Partial<ChatMessageRecord>): ChatMessageRecord {
  const { _tempId, _error, _retryCount, _isLost, _isUnanswered, ...held } = message;
  return {
    ...held,
    ...confirmed,
    ...((held.metadata || confirmed.metadata) && { metadata: { ...held.metadata, ...confirmed.metadata } }),
    clientMessageId: confirmed.clientMessageId ?? _tempId ?? held.clientMessageId,
    _isOptimistic: false,
    _status: 'sent',
    _canRetry: false,
  };
}
