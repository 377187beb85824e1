import { type ChatMessageRecord, messageTime } from '@/domain/chat/chatMessage';
import type { ChatMessageActions } from '@/domain/chat/chatMessageActions';
import { mergeMessages } from '@/domain/chat/mergeMessages';
import { timeAbove } from '@/domain/chat/messageOrder';
import { cacheOf, changedCache, type GetChat, type SetChat } from './chatState';
import { resolveConversationAlias } from './conversationIds';
import { useConversationStore } from './conversations';

type Actions = Pick<
  ChatMessageActions,
  | 'startStreamingMessage'
  | 'updateStreamingContent'
  | 'updateStreamingMetadata'
  | 'finalizeStreamingMessage'
  | 'cancelStreaming'
>;

/** The way of a reply: an empty message that fills, until the finished one takes its place. */
export function createStreamActions(set: SetChat, get: GetChat): Actions {
  /** Where the streaming reply stands; -1 when there is none. */
  const placeIn = (messages: readonly ChatMessageRecord[], conversationId: string) => {
    const streamingId = get().streamingMessageIds[resolveConversationAlias(conversationId)];
    return streamingId ? messages.findIndex(({ id }) => id === streamingId) : -1;
  };
  const update = (
    conversationId: string,
    change: (reply: ChatMessageRecord) => Partial<ChatMessageRecord>,
  ) => {
    const { messages: held } = cacheOf(get(), conversationId);
    const place = placeIn(held, conversationId);
    const reply = held[place];
    if (!reply) return;
    const messages = held.slice();
    messages[place] = { ...reply, ...change(reply) };
    set(changedCache(get(), conversationId, { messages }));
  };
  const withoutStream = (conversationId: string) => {
    const { [resolveConversationAlias(conversationId)]: _ended, ...streamingMessageIds } =
      get().streamingMessageIds;
    return { streamingMessageIds };
  };

  return {
    startStreamingMessage(conversationId, messageId) {
      const { messages } = cacheOf(get(), conversationId);
      const reply: ChatMessageRecord = {
        id: messageId,
        content: '',
        isUser: false,
        timestamp: timeAbove(messages),
        _isStreaming: true,
        _streamId: messageId,
      };
      const changed = changedCache(get(), conversationId, { messages: [reply, ...messages] });
      if (!changed.conversationCaches) return;
      const id = resolveConversationAlias(conversationId);
      set({ ...changed, streamingMessageIds: { ...get().streamingMessageIds, [id]: messageId } });
    },
    updateStreamingContent: (conversationId, content) => update(conversationId, () => ({ content })),
    updateStreamingMetadata: (conversationId, patch) =>
      update(conversationId, ({ metadata }) => ({ metadata: { ...metadata, ...patch } })),
    finalizeStreamingMessage(conversationId, finalMessage) {
      const { messages: held } = cacheOf(get(), conversationId);
      const place = placeIn(held, conversationId);
      const changed = changedCache(get(), conversationId, {
        messages: finished(held, place, {
          ...finalMessage,
          _isStreaming: false,
          ...(place >= 0 && { _streamId: held[place]?.id }),
        }),
      });
      set({ ...changed, ...withoutStream(conversationId) });
      const { mainConversationId, incrementUnreadQuickThought } = useConversationStore.getState();
      if (resolveConversationAlias(conversationId) === mainConversationId) incrementUnreadQuickThought();
    },
    cancelStreaming(conversationId) {
      const { messages } = cacheOf(get(), conversationId);
      const reply = messages[placeIn(messages, conversationId)];
      const left = messages.filter((message) => message !== reply);
      const changed = reply && changedCache(get(), conversationId, { messages: left });
      set({ ...changed, ...withoutStream(conversationId) });
    },
  };
}

/** The finished reply in the place of the streaming one, or on top. */
function finished(
  held: readonly ChatMessageRecord[],
  place: number,
  reply: ChatMessageRecord,
): ChatMessageRecord[] {
  const streaming = held[place];
  const others = held.filter((message) => message !== streaming);
  // By its time it stays where it is, also below what the user has written meanwhile.
  const keepsTime = streaming && (place > 0 || messageTime(reply) < messageTime(streaming));
  const final = keepsTime ? { ...reply, timestamp: streaming.timestamp } : reply;
  // The history may have brought the service's copy already; its time is the one that every device shows.
  const { messages, news } = mergeMessages(others, [final]);
  if (news.length === 0) return messages;
  return [...messages.slice(0, Math.max(place, 0)), ...news, ...messages.slice(Math.max(place, 0))];
}
