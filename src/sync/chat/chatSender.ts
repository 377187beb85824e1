import { newChatId } from '@/domain/chat/chatIds';
import { type MessageImage, messageTime } from '@/domain/chat/chatMessage';
import type { ChatMessageRuntime } from '@/domain/chat/chatMessageRuntime';
import { buildUserMessageMetadata, getOptimisticImages, isBatchableChatSend } from '@/domain/chat/chatSends';
import type { ChatSendOptions } from '@/domain/chat/chatTurn';
import type { OutboxEntry } from '@/domain/chat/outboxEntry';
import { clock } from '@/platform/clock';
import { useChatStore } from '@/store/chat/chat';
import { hasAnyId } from '@/store/chat/chatState';
import { enqueueOutboxSend } from './chatOutbox';
import { registerPendingSend } from './pendingSends';
import { sendGroup } from './sendGroup';
import { resolveTargetConversationId } from './turnContext';

/** Both answer a promise that ends with the message's turn, or nothing when nothing was taken. */
export interface ChatSender {
  handleSendStreamingMessage(content: string, options?: ChatSendOptions): Promise<void> | undefined;
  handleRetryStreamingMessage(messageId: string, content: string): Promise<void> | undefined;
}

/**
 * Sends what the user writes in the conversation that `newestRuntime` shows. Whatever screen it comes from, it takes
 * this way: it is shown and put into the conversation's outbox, which joins what is written in a row; `sendGroup`
 * streams it as one turn, and `streamingRestFallback` finishes by plain requests what the live connection doesn't.
 * `enqueueChatSend` keeps it to one turn at a time, also for `rewriteTurn`.
 *
 * A turn outlives its screen, so it reads the stores at the moment of use and gets of the screen only a
 * `ChatMessageRuntime`. It doesn't outlive its user: whatever it waits for, it waits through `whileUserStays`.
 * `tests/chat` plays turns between this part of the app and a really started service.
 */
export function createChatSender(newestRuntime: () => ChatMessageRuntime): ChatSender {
  function enqueue(target: string, entry: Pick<OutboxEntry, 'tempId' | 'content' | 'options' | 'batchable'>) {
    const runtime = newestRuntime();
    registerPendingSend(entry.tempId);
    return enqueueOutboxSend(target, {
      ...entry,
      holdEligible: entry.batchable,
      enqueuedAt: clock.now(),
      dispatch: (group) => sendGroup(group, target, runtimeOf(target, runtime, newestRuntime())),
    });
  }

  return {
    handleSendStreamingMessage(content, options = {}) {
      const runtime = newestRuntime();
      if (!content.trim() && options.messageKind !== 'image') return undefined;
      runtime.onUserActivity();
      const target = resolveTargetConversationId(runtime.conversationId);
      if (!target) return undefined;
      const tempId = newChatId('temp');
      useChatStore.getState().addOptimisticMessageToConversation(target, {
        id: tempId,
        clientMessageId: tempId,
        content,
        isUser: true,
        timestamp: new Date(clock.now()),
        userAvatarUrl: runtime.currentUserAvatarUrl,
        username: runtime.currentUsername,
        metadata: buildUserMessageMetadata(options),
        images: getOptimisticImages(options),
      });
      runtime.onMessageSent();
      return enqueue(target, { tempId, content, options, batchable: isBatchableChatSend(options) });
    },

    handleRetryStreamingMessage(messageId, content) {
      const runtime = newestRuntime();
      const target = resolveTargetConversationId(runtime.conversationId);
      if (!target) return undefined;
      const { getConversationCache, markMessageAsRetryingInConversation } = useChatStore.getState();
      const message = getConversationCache(target).messages.find(hasAnyId(messageId));
      // A picture that never reached the service can't be sent from here.
      const images = (message?.images ?? []).filter(isUploaded);
      if (!content.trim() && images.length === 0) {
        runtime.showError(runtime.t('chat.image_upload_failed'));
        return undefined;
      }
      const { taskMentions, quotedMessage, answeredMessageId, messageKind } = message?.metadata ?? {};
      const options: ChatSendOptions = {
        ...(message && { saidAt: messageTime(message) }),
        ...(taskMentions && { taskMentions }),
        ...(quotedMessage && { quotedMessage }),
        ...(answeredMessageId && { answeredMessageId }),
        ...(messageKind === 'image' && { messageKind }),
        ...(images.length > 0 && { images }),
      };
      const tempId = message?._tempId ?? messageId;
      runtime.onUserActivity();
      markMessageAsRetryingInConversation(target, tempId);
      return enqueue(target, { tempId, content, options, batchable: false });
    },
  };
}

/** The newest knows most, such as a linked task that has loaded meanwhile, unless the screen shows another conversation by now. */
function runtimeOf(
  target: string,
  ofSend: ChatMessageRuntime,
  newest: ChatMessageRuntime,
): ChatMessageRuntime {
  const isSame = resolveTargetConversationId(newest.conversationId) === resolveTargetConversationId(target);
  return isSame ? newest : ofSend;
}

const isUploaded = ({ url }: MessageImage): boolean => /^https?:/i.test(url);
