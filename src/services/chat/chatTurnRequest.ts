/*
 * Builds the body of a chat turn from the message, its context and its options. The streamed form
 * takes the plain body and adds the fields that only the live connection carries. Both end in
 * `withoutEmpty`, so a new field needs no check of its own unless its empty value is false or a
 * list.
 */
import type { ChatMessageRecord } from '@/domain/chat/chatMessage';
import type { ChatSendOptions, ChatTurnRequest } from '@/domain/chat/chatTurn';
import { getDeviceTimezone } from '@/domain/time';
import { clock } from '@/platform/clock';
import { isChatWebSearchEnabled } from '@/store/chat/chatWebSearch';
import { buildHistoryContextBlock, contextHistoryOf } from './historyContext';

interface Turn {
  message: string;
  /** The newest first. */
  contextMessages?: readonly ChatMessageRecord[];
  clientMessageId?: string;
  conversationId?: string;
  options?: ChatSendOptions;
}

/** The body of a turn as a plain request takes it. What is not set is left out. */
export function buildChatTurnRequest(turn: Turn): ChatTurnRequest {
  const { message, contextMessages, clientMessageId, conversationId, options = {} } = turn;
  const { taskMentions, images, requestContext } = options;
  // Read once, so that the history block uses the same zone that the body names.
  const userTimezone = getDeviceTimezone();
  // `timestamp` is when the message was said, if `saidAt` tells, and `sentAt` is always now. False
  // passes the filter, which `webSearch` needs; `isModeEntry` and `voiceMode` therefore turn false
  // into undefined themselves.
  return withoutEmpty({
    message,
    timestamp: new Date(options.saidAt ?? clock.now()).toString(),
    sentAt: new Date(clock.now()).toISOString(),
    userTimezone,
    clientMessageId,
    conversationId,
    taskMentions: filled(taskMentions?.map(({ id, title }) => ({ id: String(id), title }))),
    linkedTaskContext: options.linkedTaskContext,
    quotedMessage: options.quotedMessage,
    answeredMessageId: options.answeredMessageId,
    images: filled(images),
    messageKind: options.messageKind,
    model: options.model,
    chatMode: options.chatMode,
    isModeEntry: options.isModeEntry || undefined,
    voiceMode: options.voiceMode || undefined,
    webSearch: isChatWebSearchEnabled(),
    voiceSessionId: options.voiceSessionId,
    pipeline: options.pipeline,
    rewrite: options.rewrite,
    conversationMeta: requestContext?.conversationMeta,
    userContext: requestContext?.userContext,
    ...(contextMessages?.length && {
      historyContextBlock: buildHistoryContextBlock(contextMessages, userTimezone),
      contextHistory: contextHistoryOf(contextMessages),
    }),
  });
}

/** The same for the live connection, which carries more. */
export const buildStreamedTurnRequest = (turn: Turn & { clientMessageId: string }): ChatTurnRequest => {
  // A batch of one adds nothing to `message`, so it takes at least two to be sent.
  const { focusCompletionContext, speech, batchMessages = [] } = turn.options ?? {};
  return {
    ...buildChatTurnRequest(turn),
    ...withoutEmpty({
      focusCompletionContext,
      speech,
      batchMessages: batchMessages.length > 1 ? batchMessages : undefined,
    }),
  };
};

/**
 * `withoutEmpty` would let an empty list through, so it becomes undefined here.
 */
const filled = <Item>(list: Item[] | undefined) => (list?.length ? list : undefined);

/** `message` may be an empty text and `chatMode` null, everything else says nothing then. */
const withoutEmpty = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(
    Object.entries(fields).filter(
      ([name, value]) =>
        value !== undefined &&
        (value !== null || name === 'chatMode') &&
        (value !== '' || name === 'message'),
    ),
  ) as Fields;
