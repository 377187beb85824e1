import { useCallback, useEffect, useState } from 'react';
import { isEnded, type QuillbeamHistoryPage, type QuillbeamQueueItem } from '@/domain/quillbeam/queueItem';
import { newestAwaited } from '@/domain/quillbeam/quillbeamMessages';
import { useOneAtATime } from '@/hooks/shell/useOneAtATime';
import { onServiceRecovered } from '@/services/reachability';
import { useConversationStore } from '@/store/chat/conversations';
import { useQuillbeamStore } from '@/store/quillbeam/quillbeam';
import { followReply, loadNewestPrompts, loadOlderPrompts, sendPrompt } from '@/sync/quillbeam/desktopChat';
import { whenReadBack } from '@/sync/readBack';

interface Loaded {
  of: string | null;
  error: unknown;
  pagination?: QuillbeamHistoryPage['pagination'];
}

/** One conversation with the desktop bot, as long as its screen is open. */
export function useQuillbeam(conversationId: string | null) {
  const messages = useQuillbeamStore((state) => state.messages);
  const messagesOf = useQuillbeamStore((state) => state.messagesOf);
  const [loaded, setLoaded] = useState<Loaded | null>(null);
  const [isLoadingMore, begin] = useOneAtATime();
  const reply = useReply(conversationId);
  const { follow } = reply;

  const reload = useCallback(async () => {
    try {
      const page = await loadNewestPrompts(conversationId);
      if (!page) return;
      setLoaded({ of: conversationId, error: null, pagination: page.pagination });
      const running = page.items.find((item) => !isEnded(item));
      if (running) follow(running.id);
    } catch (error) {
      console.log('[Quillbeam] Failed to load history:', (error as Error)?.message);
      setLoaded((last) => ({ ...last, of: conversationId, error: error ?? new Error() }));
    }
  }, [conversationId, follow]);
  useEffect(() => {
    let isOver = false;
    // Before, no conversation would seem to be open, and the messages of the last one would go.
    void whenReadBack(useConversationStore, useQuillbeamStore).then(() => {
      if (!isOver) void reload();
    });
    return () => {
      isOver = true;
    };
  }, [reload]);

  const isCurrent = loaded?.of === conversationId;
  const error = isCurrent ? loaded.error : null;
  useEffect(() => (error ? onServiceRecovered(() => void reload()) : undefined), [error, reload]);

  const { hasMore = false, nextCursor = null } = (isCurrent && loaded.pagination) || {};
  const shown = messagesOf === conversationId ? messages : [];
  return {
    messages: shown,
    isLoading: !isCurrent && shown.length === 0,
    /** Why the last look at the service failed. */
    error,
    isLoadingMore,
    hasMoreMessages: hasMore,
    isSending: reply.isAwaited,
    reload,
    sendMessage: reply.send,
    async loadMoreMessages() {
      if (!hasMore || !nextCursor) return;
      await begin(async () => {
        try {
          const page = await loadOlderPrompts(conversationId, nextCursor);
          if (page) setLoaded({ of: conversationId, error: null, pagination: page.pagination });
        } catch (error) {
          console.log('[Quillbeam] Failed to load more:', (error as Error)?.message);
        }
      });
    },
  };
}

/** The reply that the bot is working on: the newest one, and after it those that it has kept waiting. */
function useReply(conversationId: string | null) {
  const [running, setRunning] = useState<{ id: QuillbeamQueueItem['id']; of: string | null } | null>(null);
  const [sending, setSending] = useState<{ of: string | null } | null>(null);
  const id = running?.of === conversationId ? running.id : null;
  useEffect(() => {
    if (id === null) return;
    return followReply(id, () => {
      const left = newestAwaited(useQuillbeamStore.getState().messages);
      setRunning(left === null ? null : { id: left, of: conversationId });
    });
  }, [id, conversationId]);

  const follow = useCallback(
    (item: QuillbeamQueueItem['id']) => setRunning({ id: item, of: conversationId }),
    [conversationId],
  );
  const send = async (text: string, workDir: string | null) => {
    const attempt = { of: conversationId };
    setSending(attempt);
    const sent = await sendPrompt(text, conversationId, workDir);
    setSending((last) => (last === attempt ? null : last));
    const isStillOpen = useQuillbeamStore.getState().messagesOf === conversationId;
    if (sent !== null && isStillOpen) follow(sent);
    return sent !== null;
  };
  return { isAwaited: id !== null || (!!sending && sending.of === conversationId), follow, send };
}
