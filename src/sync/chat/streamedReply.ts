import { newChatId } from '@/domain/chat/chatIds';
import type { ChatStreamCallbacks } from '@/domain/chat/chatStreamCallbacks';
import { markChatContractSupported } from '@/services/chat/chatContract';
import { applyAiReaction } from '@/store/chat/aiReaction';
import { useChatStore } from '@/store/chat/chat';
import { usersWork } from '@/sync/usersWork';
import { pullAfterReply } from './pullAfterReply';
import { createStreamingProgress } from './streamingProgress';
import { type TurnPlace, withVoiceSession } from './turnOutcome';

/**
 * Shows a reply that streams in, from the empty message on. `heard` are the events that every turn treats alike; the
 * first outcome calls `finish`, and nothing counts that comes after it.
 */
export function beginStreamedReply(place: TurnPlace, reactedTo: string | undefined) {
  const { conversationId, runtime, voiceSessionId } = place;
  const { startStreamingMessage, finalizeStreamingMessage } = useChatStore.getState();
  const progress = createStreamingProgress({ t: runtime.t, conversationId });
  const isUserThere = usersWork();
  let isFinished = false;
  const whileActive =
    <Args extends unknown[]>(handle: (...args: Args) => void) =>
    (...args: Args) => {
      if (!isFinished && isUserThere()) handle(...args);
    };

  startStreamingMessage(conversationId, newChatId('ai-stream'));
  return {
    whileActive,
    finish(): void {
      isFinished = true;
      progress.reset();
    },
    heard: {
      onChunk: whileActive(progress.onChunk),
      onStatus: whileActive(progress.onStatus),
      onFunctionCall: whileActive(progress.onFunctionCall),
      onFunctionResult: whileActive(progress.onFunctionResult),
      onReaction: whileActive((emoji: string, userClientMessageId?: string) => {
        markChatContractSupported();
        applyAiReaction(conversationId, { emoji, userClientMessageId }, reactedTo);
      }),
      onIntermediateMessage: whileActive((reply) => {
        const { message, action } = reply;
        finalizeStreamingMessage(conversationId, withVoiceSession(message, voiceSessionId));
        progress.reset();
        startStreamingMessage(conversationId, newChatId('ai-cont'));
        if (action) runtime.onActionComplete?.(action);
        pullAfterReply(reply);
      }),
    } satisfies ChatStreamCallbacks,
  };
}
