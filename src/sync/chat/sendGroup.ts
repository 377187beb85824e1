import type { MessageImage } from '@/domain/chat/chatMessage';
import type { ChatMessageRuntime } from '@/domain/chat/chatMessageRuntime';
import { buildBatchedModelContent } from '@/domain/chat/chatSends';
import type { BatchMessageEntry, ChatSendOptions } from '@/domain/chat/chatTurn';
import type { Conversation } from '@/domain/chat/conversation';
import type { OutboxEntry } from '@/domain/chat/outboxEntry';
import { endsWithin } from '@/platform/clock';
import { ensureStreamingAvailable, sendStreamingMessage } from '@/services/chat/sendStreamingMessage';
import { useChatStore } from '@/store/chat/chat';
import { getEffectiveChatModel } from '@/store/chat/chatModel';
import { useChatTypingStore } from '@/store/chat/chatTyping';
import { isClosedConversation, resolveConversationAlias } from '@/store/chat/conversationIds';
import { useConversationStore } from '@/store/chat/conversations';
import { assertUserThere, whileUserStays } from '@/sync/usersWork';
import { ensureRealConversationId } from './ensureRealConversationId';
import { releasePendingSend } from './pendingSends';
import { activeSpeaker } from './replySpeaker';
import { createStreamingCallbacks } from './streamingCallbacks';
import { createStreamingRestFallback, type StreamingRestFallback } from './streamingRestFallback';
import { getChatContextMessages, STREAM_RECONNECT_WAIT_MS, STREAM_SETTLE_TIMEOUT_MS } from './turnContext';
import { markFailed, type TurnPlace } from './turnOutcome';
import { userContextOf } from './userContext';

/**
 * Sends messages as one turn, and ends with it. Without a live connection each of them gets its own reply by a plain
 * request.
 */
export async function sendGroup(
  group: readonly OutboxEntry[],
  target: string,
  runtime: ChatMessageRuntime,
): Promise<void> {
  const options: ChatSendOptions = Object.assign({}, ...group.map((entry) => entry.options));
  const { voiceSessionId } = options;
  let place: TurnPlace = { conversationId: resolveConversationAlias(target), runtime, voiceSessionId };
  try {
    if (isClosedConversation(place.conversationId)) return;
    assertUserThere();
    place = { ...place, conversationId: await createdConversation(place.conversationId) };
    if (!isClosedConversation(place.conversationId)) await sendTurn(place, group, options);
  } catch (error) {
    useChatStore.getState().cancelStreaming(place.conversationId);
    markFailed(place, group, error);
  } finally {
    for (const { tempId } of group) releasePendingSend(tempId);
  }
}

async function createdConversation(conversationId: string): Promise<string> {
  try {
    return await ensureRealConversationId(conversationId);
  } catch (error) {
    console.log('[useChatMessages] Failed to create conversation:', (error as Error)?.message);
    throw error;
  }
}

async function sendTurn(
  place: TurnPlace,
  group: readonly OutboxEntry[],
  options: ChatSendOptions,
): Promise<void> {
  const { conversationId, runtime } = place;
  const { conversations, updateConversation } = useConversationStore.getState();
  const conversation = conversations.find(({ id }) => id === conversationId);
  const isMain = conversation?.isMain ?? runtime.isMainConversation;
  const { messages } = useChatStore.getState().getConversationCache(conversationId);
  const context = getChatContextMessages(messages, runtime.dayStartMinute, isMain, !!activeSpeaker(), true);
  // A mode that was left is told with this turn; from now on the service's word counts again.
  if (options.chatMode || conversation?.chatMode === null) {
    updateConversation(conversationId, { chatMode: options.chatMode });
  }
  const sendOptions = turnOptions({ group, options, conversation, isMain, runtime });
  const fallback = createStreamingRestFallback(place, context, sendOptions);

  if (!(await whileUserStays(ensureStreamingAvailable(STREAM_RECONNECT_WAIT_MS)))) {
    return sendWithoutConnection(conversationId, group, fallback);
  }
  assertUserThere();
  let settleDone = () => {};
  const settled = new Promise<void>((resolve) => {
    settleDone = resolve;
  });
  const callbacks = createStreamingCallbacks({ place, group, fallbackToApi: fallback, settleDone });
  const text = buildBatchedModelContent(group);
  const turnId = group.at(-1)?.tempId;
  await whileUserStays(
    sendStreamingMessage(text, callbacks, runtime.t, context, sendOptions, conversationId, turnId),
  );
  if (await whileUserStays(endsWithin(STREAM_SETTLE_TIMEOUT_MS, settled))) return;
  callbacks.recover('stream settle timeout');
  await settled;
}

async function sendWithoutConnection(
  conversationId: string,
  group: readonly OutboxEntry[],
  { fallback }: StreamingRestFallback,
): Promise<void> {
  const { updateTypingStatus } = useChatTypingStore.getState();
  updateTypingStatus(conversationId, true);
  for (const entry of group) await fallback('WebSocket not connected', entry);
  updateTypingStatus(conversationId, false);
}

interface TurnOptions {
  group: readonly OutboxEntry[];
  options: ChatSendOptions;
  conversation?: Conversation;
  isMain: boolean;
  runtime: ChatMessageRuntime;
}

function turnOptions({ group, options, conversation, isMain, runtime }: TurnOptions): ChatSendOptions {
  const images: MessageImage[] = group.flatMap((entry) => entry.options.images ?? []);
  const isBatch = group.length > 1;
  const speaker = activeSpeaker();
  return {
    ...options,
    // It may have waited for a network, also while the phone slept.
    saidAt: options.saidAt ?? group.at(-1)?.enqueuedAt,
    images: images.length > 0 ? images : undefined,
    messageKind: isBatch ? undefined : options.messageKind,
    batchMessages: isBatch ? group.map(batchEntryOf) : undefined,
    linkedTaskContext: runtime.linkedTaskContext,
    ...(speaker && { voiceMode: true, speech: speaker.getSpeechPreferences() }),
    model: getEffectiveChatModel(),
    chatMode: options.chatMode ?? conversation?.chatMode,
    requestContext: {
      conversationMeta: { isMain, source: conversation?.source ?? runtime.source ?? 'chat' },
      userContext: userContextOf(runtime),
    },
  };
}

const batchEntryOf = ({ content, tempId, enqueuedAt, options }: OutboxEntry): BatchMessageEntry => ({
  content,
  clientMessageId: tempId,
  timestamp: new Date(enqueuedAt).toISOString(),
  ...(options.messageKind && { messageKind: options.messageKind }),
  ...(options.images?.length && { images: options.images }),
});
