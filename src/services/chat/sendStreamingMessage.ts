/*
 * Runs a chat turn over the socket and turns each event of its stream into a call of the matching
 * callback. The request is built and sent first; the promise settles on the answer to that start,
 * while events go through `hear` on their own. Callbacks are optional, so a caller handles just
 * the events it cares about.
 */
import { buildResponseMetadata } from '@/domain/chat/buildResponseMetadata';
import { newChatId } from '@/domain/chat/chatIds';
import type { ChatMessageRecord } from '@/domain/chat/chatMessage';
import type { ChatStreamCallbacks } from '@/domain/chat/chatStreamCallbacks';
import type { ChatSendOptions, RewriteMode } from '@/domain/chat/chatTurn';
import type { ChatStreamEvent } from '@/domain/socket/protocol';
import type { Translate } from '@/i18n';
import { clock } from '@/platform/clock';
import { websocketService } from '@/services/socket/websocketService';
import { toChatTurnReply } from './chatTurnReply';
import { buildStreamedTurnRequest } from './chatTurnRequest';

/**
 * Starts a turn over the live connection; ends once the service has taken or refused it. All that follows reaches the
 * callbacks, also a refusal.
 */
export async function sendStreamingMessage(
  message: string,
  callbacks: ChatStreamCallbacks,
  translate?: Translate,
  contextMessages?: readonly ChatMessageRecord[],
  options?: ChatSendOptions,
  conversationId?: string,
  clientMessageId = newChatId('user'),
): Promise<void> {
  // The id is made in the parameter list when the caller gives none. A caller that must recognise
  // its own message in later events has to pass one.
  const turn = { message, contextMessages, options, conversationId, clientMessageId };
  const { success, error } = await websocketService.sendStreamingChat(
    buildStreamedTurnRequest(turn),
    (event) => hear(event, callbacks, translate),
  );
  if (success) return;
  // `canFallback` marks a turn that didn't start. An error event from a turn under way carries
  // `userMessageSaved` instead, so callers can tell the two apart.
  callbacks.onError?.(error || 'Failed to start streaming chat', 'STREAM_INIT_FAILED', { canFallback: true });
}

export const isStreamingAvailable = (): boolean => websocketService.isConnected();

/** Connects when need be, and answers whether the connection is there, at the latest after `waitMs`. */
export function ensureStreamingAvailable(waitMs: number): Promise<boolean> {
  // Connecting is requested before the wait, which by itself is only given a time limit.
  websocketService.ensureConnected();
  return websocketService.waitForConnection(waitMs);
}

/**
 * Missing texts become empty strings, so callbacks that expect text needn't check for undefined.
 */
function hear(event: ChatStreamEvent, callbacks: ChatStreamCallbacks, translate?: Translate): unknown {
  switch (event.type) {
    case 'chunk':
      return callbacks.onChunk?.(event.content ?? '', event.accumulated ?? '', event.serverSpeech);
    case 'function_call':
      return callbacks.onFunctionCall?.(event.name ?? '', event.args);
    case 'function_result':
      return callbacks.onFunctionResult?.(event.name ?? '', event.result, event.action);
    case 'status': {
      // The defaults replace undefined only: a status without a stage counts as "thinking", and
      // the other fields may stay undefined.
      const { stage = 'thinking', message = '', toolName, step, totalSteps, statusKey } = event;
      return callbacks.onStatus?.(stage, message, toolName, step, totalSteps, statusKey);
    }
    case 'turn_rewrite': {
      const { mode, userClientMessageId, removedMessageIds = [], content = '' } = event;
      // Without a mode or the user's message id, nobody could tell what to rewrite, so the event
      // is dropped.
      if (!mode || !userClientMessageId) return undefined;
      // When the event has no `userMessageId`, the client's id serves as both.
      const userMessageId = event.userMessageId ?? userClientMessageId;
      const rewrite = { mode: mode as RewriteMode, removedMessageIds, content };
      return callbacks.onTurnRewrite?.({ ...rewrite, userMessageId, userClientMessageId });
    }
    case 'reaction':
      // An event without an emoji reaches no callback.
      return event.emoji && callbacks.onReaction?.(event.emoji, event.userClientMessageId);
    case 'intermediate_message':
      return callbacks.onIntermediateMessage?.({ message: intermediateMessage(event), action: event.action });
    case 'complete':
      return callbacks.onComplete?.(
        toChatTurnReply(event, { translate, isStreamed: true }),
        event.serverSpeech,
      );
    case 'error': {
      // This stays undefined when the event doesn't say whether the message was saved, which is
      // not the same as false.
      const { userMessageSaved } = event;
      return callbacks.onError?.(event.error || 'Unknown error', event.code, { userMessageSaved });
    }
    // Event types not listed above are ignored and don't end the turn.
    default:
      return undefined;
  }
}

function intermediateMessage(
  event: Extract<ChatStreamEvent, { type: 'intermediate_message' }>,
): ChatMessageRecord {
  // The id is the first of these that isn't empty, or else a new one made here. The time is the
  // device's, taken when the event is handled.
  const { response, aiMessageId, aiClientMessageId } = event;
  return {
    id: aiMessageId || aiClientMessageId || newChatId('ai-im'),
    content: response ?? '',
    isUser: false,
    timestamp: new Date(clock.now()),
    clientMessageId: aiClientMessageId,
    metadata: buildResponseMetadata(event, { isStreamed: true }),
  };
}
