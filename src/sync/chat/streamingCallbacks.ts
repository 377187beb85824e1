import type { ChatStreamCallbacks } from '@/domain/chat/chatStreamCallbacks';
import type { OutboxEntry } from '@/domain/chat/outboxEntry';
import { useChatStore } from '@/store/chat/chat';
import { beginStreamedReply } from './streamedReply';
import type { StreamingRestFallback } from './streamingRestFallback';
import { isInterruption } from './turnFailures';
import { applyReply, markFailed, markSent, type TurnPlace } from './turnOutcome';
import { createTurnSpeech } from './turnSpeech';

interface StreamedGroup {
  place: TurnPlace;
  group: readonly OutboxEntry[];
  fallbackToApi: StreamingRestFallback;
  /** Called once, when nothing of the turn is left to do. */
  settleDone(): void;
}

/** What the events of a streamed turn do to the chat, and how a broken one comes to its end. */
export function createStreamingCallbacks({ place, group, fallbackToApi, settleDone }: StreamedGroup) {
  const { conversationId } = place;
  const turnId = group.at(-1)?.tempId;
  const { finalizeStreamingMessage, cancelStreaming } = useChatStore.getState();
  const { heard, whileActive, finish } = beginStreamedReply(place, turnId);
  const speech = createTurnSpeech(turnId);

  const recover = whileActive(async (reason: string) => {
    finish();
    speech.abort();
    await fallbackToApi.recover(reason, group);
    settleDone();
  });
  const sendEach = async (reason: string) => {
    for (const entry of group) await fallbackToApi.fallback(reason, entry);
    settleDone();
  };

  return {
    ...heard,
    onChunk: whileActive((content, accumulated, isServerSpeech) => {
      speech.push(content, isServerSpeech);
      heard.onChunk(content, accumulated);
    }),
    onIntermediateMessage: whileActive((reply) => {
      speech.finish(reply.message.content);
      heard.onIntermediateMessage(reply);
    }),
    /** Finishes the turn by a plain request, unless it has an outcome. */
    recover,
    onComplete: whileActive((reply, isServerSpeech) => {
      finish();
      markSent(place, group);
      applyReply(place, reply, finalizeStreamingMessage, turnId);
      speech.complete(reply.message.content, isServerSpeech);
      settleDone();
    }),
    onError: whileActive((message, code, info) => {
      console.log('[Streaming] Error:', message, code);
      if (isInterruption(code)) return recover(code);
      finish();
      speech.abort();
      if (info?.canFallback && !info.userMessageSaved) return void sendEach(message);
      cancelStreaming(conversationId);
      markFailed(place, group, new Error(message), info?.userMessageSaved);
      settleDone();
    }),
  } satisfies ChatStreamCallbacks & { recover: unknown };
}
