import { MAX_MESSAGES_PER_CONVERSATION } from '@/domain/chat/cacheLimits';
import type { ChatMessageRecord } from '@/domain/chat/chatMessage';
import type { ChatMessageActions } from '@/domain/chat/chatMessageActions';
import { syncedUntil } from '@/domain/chat/conversationCache';
import { mergeCaches } from '@/domain/chat/mergeCaches';
import { dedupeMessagesByKey, mergeMessages } from '@/domain/chat/mergeMessages';
import { newestFirst } from '@/domain/chat/messageOrder';
import {
  cacheOf,
  changedCache,
  changedMessages,
  type GetChat,
  hasAnyId,
  type MessageActions,
  type SetChat,
} from './chatState';
import { resolveConversationAlias } from './conversationIds';
import { noteRestoredMessages, withoutDeleted } from './deletedMessages';

type Actions = MessageActions &
  Pick<ChatMessageActions, 'addMessageToConversation' | 'migrateConversationCache'>;

/** What adds and changes messages, wherever they come from. */
export function createMessageActions(set: SetChat, get: GetChat): Actions {
  const current = () => get().currentConversationId;
  const write = (conversationId: string | null, messages: ChatMessageRecord[] | null) => {
    if (messages) set(changedCache(get(), conversationId, { messages }));
  };

  return {
    setMessages: (messages) =>
      set(
        changedCache(get(), current(), {
          messages: dedupeMessagesByKey(messages),
          lastSyncTimestamp: syncedUntil([], cacheOf(get(), current()).lastSyncTimestamp),
        }),
      ),
    addMessage: (message) => get().addMessageToConversation(current() ?? '', message),
    addMessageToConversation(conversationId, message) {
      const { messages: held } = cacheOf(get(), conversationId);
      const isStreaming = !!get().streamingMessageIds[resolveConversationAlias(conversationId)];
      const isLeftOver = ({ _isStreaming, content }: ChatMessageRecord) =>
        !message.isUser && !isStreaming && _isStreaming && !content.trim();
      const { messages, news } = mergeMessages(
        held.filter((one) => !isLeftOver(one)),
        [message],
      );
      write(conversationId, [...withoutDeleted(news), ...messages].slice(0, MAX_MESSAGES_PER_CONVERSATION));
    },
    restoreMessages(conversationId, taken) {
      noteRestoredMessages(taken);
      const { messages, news } = mergeMessages(cacheOf(get(), conversationId).messages, taken);
      write(conversationId, newestFirst([...messages, ...news]));
    },
    appendMessages(older) {
      const { messages, news, hasMerged } = mergeMessages(cacheOf(get(), current()).messages, older);
      if (news.length === 0 && !hasMerged) return;
      write(current(), [...messages, ...news].slice(0, MAX_MESSAGES_PER_CONVERSATION));
    },
    updateMessage: (messageId, patch) =>
      write(
        current(),
        patched(cacheOf(get(), current()).messages, ({ id }) => id === messageId, patch),
      ),
    updateMessageInConversation(conversationId, messageId, patch) {
      if (!messageId) return;
      write(conversationId, patched(cacheOf(get(), conversationId).messages, hasAnyId(messageId), patch));
    },
    patchMessageMetadata(conversationId, messageId, patch) {
      const { messages } = cacheOf(get(), conversationId);
      const meant = messageId ? messages.find(hasAnyId(messageId)) : undefined;
      if (!meant) return false;
      const entries = Object.entries({ ...meant.metadata, ...patch });
      const metadata = Object.fromEntries(
        entries.filter(([, value]) => value !== null && value !== undefined),
      );
      write(
        conversationId,
        patched(messages, (message) => message === meant, { metadata }),
      );
      return true;
    },
    migrateConversationCache(fromId, toId) {
      const { [fromId]: moved, ...others } = get().conversationCaches;
      if (!moved) return;
      const left = { ...get(), conversationCaches: others };
      set({
        conversationCaches: others,
        currentConversationId: current() === fromId ? toId : current(),
        // The list of conversations may have brought the new id before, and its messages with it.
        ...changedCache(left, toId, {
          lastSyncTimestamp: undefined,
          ...mergeCaches(others[toId], moved),
        }),
      });
    },
  };
}

const patched = (
  messages: readonly ChatMessageRecord[],
  isMeant: (message: ChatMessageRecord) => boolean,
  patch: Partial<ChatMessageRecord>,
) => changedMessages(messages, isMeant, (message) => ({ ...message, ...patch }));
