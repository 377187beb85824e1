import { useCallback, useEffect, useMemo, useState } from 'react';
import type { MessageImage } from '@/domain/chat/chatMessage';
import type { ImageUploader } from '@/domain/chat/composerAttachment';
import { shownMessages } from '@/domain/messages/directMessage';
import { useOneAtATime } from '@/hooks/shell/useOneAtATime';
import { whenAppActive } from '@/platform/appState';
import { uploadDirectImages } from '@/services/chat/uploadChatImages';
import { type FeedbackType, markDirectRead } from '@/services/messages/directMessageApi';
import { onServiceRecovered } from '@/services/reachability';
import { websocketService } from '@/services/socket/websocketService';
import { useDirectMessages } from '@/store/messages/directMessages';
import {
  closeConversation,
  loadNewestMessages,
  loadOlderMessages,
  noteMissedMessages,
  openConversation,
  removeRefusedMessage,
  retryDirectMessage,
  sendDirectMessage,
  takeInDirectMessage,
} from '@/sync/messages/directMessages';
import { requestQueue } from '@/sync/requestQueue';

/** One conversation between people as long as its screen is open; without one there is nothing to do. */
export function useDMChat(conversationId: string | undefined, isInFront: boolean) {
  const { histories, waiting, refused } = useDirectMessages();
  const history = conversationId ? histories[conversationId] : undefined;
  const [load, setLoad] = useState<{ of?: string; error?: unknown; isOver: boolean }>({ isOver: false });
  const [isLoadingMore, begin] = useOneAtATime();

  const reload = useCallback(async () => {
    if (!conversationId) return;
    let failure: unknown = null;
    try {
      await loadNewestMessages(conversationId);
    } catch (error) {
      console.log('[useDMChat] Failed to load history:', (error as Error)?.message);
      failure = error ?? new Error();
    }
    setLoad({ of: conversationId, error: failure, isOver: true });
  }, [conversationId]);

  useEffect(() => {
    if (conversationId) openConversation(conversationId);
    void reload();
    const stops = [
      websocketService.onDMMessage(takeInDirectMessage),
      websocketService.onConnectionChange((isConnected) => {
        noteMissedMessages();
        if (isConnected) void reload();
      }),
      // The live connection may outlast what kept the history from coming.
      onServiceRecovered(() => void reload()),
    ];
    return () => {
      for (const stop of stops) stop();
      if (conversationId) closeConversation(conversationId);
    };
  }, [conversationId, reload]);

  const newestOfOther = history?.messages.find(({ isUser }) => !isUser)?.id;
  useEffect(() => {
    // Each load says it anew: the service may not have heard it.
    if (!conversationId || !newestOfOther || !isInFront || !load.isOver) return;
    // What comes while the phone lies in a pocket is read when it comes out.
    whenAppActive(() => void markDirectRead(conversationId));
  }, [conversationId, newestOfOther, isInFront, load]);

  const messages = useMemo(() => {
    const isOfThis = (message: { conversationId: string }) => message.conversationId === conversationId;
    return shownMessages(history?.messages ?? [], refused.filter(isOfThis), waiting.filter(isOfThis));
  }, [history, refused, waiting, conversationId]);

  const isLoaded = load.isOver && load.of === conversationId;
  return {
    messages,
    isLoading: !!conversationId && !isLoaded && messages.length === 0,
    /** Why the last look at the service failed. */
    error: isLoaded ? load.error : null,
    isLoadingMore,
    hasMoreMessages: !!history?.hasMore,
    reload,

    sendMessage: async (text: string, images?: MessageImage[]) => {
      if (conversationId) await sendDirectMessage(conversationId, text, images);
    },
    retryMessage: retryDirectMessage,
    removeMessage: removeRefusedMessage,
    uploadImages: (async (uris, _, options) =>
      conversationId ? uploadDirectImages(uris, conversationId, options) : []) satisfies ImageUploader,
    loadMoreMessages: async () => {
      if (!conversationId || !history?.hasMore) return;
      await begin(() =>
        loadOlderMessages(conversationId).catch((error: unknown) =>
          console.log('[useDMChat] Failed to load more:', (error as Error)?.message),
        ),
      );
    },
    sendFeedbackType: (feedbackType: FeedbackType, locale: string) => {
      if (!conversationId) return;
      const line = `feedback type ${conversationId}`;
      void requestQueue.enqueue('dm_feedback_type', { conversationId, feedbackType, locale }, { line });
    },
  };
}
