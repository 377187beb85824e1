import { useEffect, useEffectEvent, useRef } from 'react';
import { chatEventEmitter } from '@/domain/chat/chatEvents';
import type { ChatMessageRecord } from '@/domain/chat/chatMessage';
import { isTempConversationId } from '@/domain/chat/conversation';
import { clock } from '@/platform/clock';
import { websocketService } from '@/services/socket/websocketService';
import { useChatStore } from '@/store/chat/chat';
import { resolveConversationAlias } from '@/store/chat/conversationIds';
import { CATCH_UP_LIMIT, loadHistoryNews } from '@/sync/chat/chatHistory';

interface Loads {
  complete(message: ChatMessageRecord): ChatMessageRecord;
  reload(): Promise<void>;
  onReconnected(): void;
}

const POLL_LIMIT = 50;
const POLL_MS = { connected: 10_000, alone: 2_000 };

/** Brings in what others write in a conversation: as soon as it is announced, and every few seconds. */
export function useHistoryNews(conversationId: string | null | undefined, loads: Loads): void {
  const isBusy = useRef(false);
  const isAskedAgain = useRef(false);

  const onlyOne = async (load: () => Promise<void>) => {
    // A reply that is coming would stand there twice.
    const isStreaming =
      resolveConversationAlias(conversationId ?? '') in useChatStore.getState().streamingMessageIds;
    if (isBusy.current || isStreaming) return;
    isBusy.current = true;
    do {
      isAskedAgain.current = false;
      await load().catch(() => undefined);
    } while (isAskedAgain.current);
    isBusy.current = false;
  };
  const isSynced = (id: string) => !!useChatStore.getState().getConversationCache(id).lastSyncTimestamp;

  const poll = useEffectEvent((id: string) =>
    onlyOne(async () => {
      if (isSynced(id) && !isTempConversationId(id))
        await loadHistoryNews(id, POLL_LIMIT, loads.complete, { isQuiet: true });
    }),
  );
  const fetchAdded = useEffectEvent((id: string) => {
    // The answer under way may be older than what is announced.
    isAskedAgain.current = true;
    return onlyOne(async () => {
      const hasNews =
        isSynced(id) && (await loadHistoryNews(id, CATCH_UP_LIMIT, loads.complete).catch(() => false));
      if (!hasNews) await loads.reload();
    });
  });
  const tellReconnected = useEffectEvent(() => loads.onReconnected());

  useEffect(() => {
    if (!conversationId) return;
    let timer: ReturnType<typeof clock.setTimeout> | null = null;
    let isOver = false;
    const schedule = () => {
      clock.clearTimeout(timer);
      if (isOver) return;
      const wait = websocketService.isConnected() ? POLL_MS.connected : POLL_MS.alone;
      timer = clock.setTimeout(() => void poll(conversationId).then(schedule), wait);
    };
    const stop = websocketService.onConnectionChange((isConnected) => {
      schedule();
      if (isConnected) tellReconnected();
    });
    schedule();
    return () => {
      isOver = true;
      stop();
      clock.clearTimeout(timer);
    };
  }, [conversationId]);

  useEffect(() => {
    if (!conversationId) return;
    const isMeant = (id: string) => resolveConversationAlias(id) === resolveConversationAlias(conversationId);
    return chatEventEmitter.on('chat:messageAdded', (event) => {
      if (isMeant(event.conversationId)) void fetchAdded(conversationId);
    });
  }, [conversationId]);
}
