import { useCallback, useEffect, useState } from 'react';
import { afterInteractions } from '@/platform/afterInteractions';
import { clock } from '@/platform/clock';
import { messageService } from '@/services/messages/messageService';
import { websocketService } from '@/services/socket/websocketService';

interface Options {
  deferUntilIdle?: boolean;
  deferMs?: number;
}

/** How many messages from the app's makers are unread, kept current by the service. */
export function useUnreadMessageCount({ deferUntilIdle = false, deferMs = 0 }: Options = {}) {
  const [unreadCount, setUnreadCount] = useState(0);

  const refresh = useCallback(async () => {
    try {
      setUnreadCount(await messageService.getUnreadCount());
    } catch (error) {
      console.warn('[useUnreadMessageCount] Count not fetched:', error);
    }
  }, []);

  useEffect(() => {
    const unsubscribe = websocketService.onSystemMessageUnreadCount(setUnreadCount);
    const cancel = deferUntilIdle
      ? afterInteractions(() => void refresh(), deferMs)
      : runLater(refresh, deferMs);
    return () => {
      unsubscribe();
      cancel();
    };
  }, [refresh, deferUntilIdle, deferMs]);

  return { unreadCount, refresh };
}

function runLater(task: () => Promise<void>, ms: number): () => void {
  const timer = clock.setTimeout(() => void task(), ms);
  return () => clock.clearTimeout(timer);
}
