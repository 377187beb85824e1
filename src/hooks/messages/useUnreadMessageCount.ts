import { useEffect } from 'react';
import { afterInteractions } from '@/platform/afterInteractions';
import { clock } from '@/platform/clock';
import { messageService } from '@/services/messages/messageService';
import { websocketService } from '@/services/socket/websocketService';
import { useUnreadCountsStore } from '@/store/messages/unreadCounts';

interface Options {
  deferUntilIdle?: boolean;
  deferMs?: number;
}

/** How many messages from the app's makers are unread, kept current by the service. */
export function useUnreadMessageCount({ deferUntilIdle = false, deferMs = 0 }: Options = {}) {
  const unreadCount = useUnreadCountsStore(({ news }) => news);
  useEffect(() => {
    let end = () => {};
    const follow = () => {
      const unsubscribe = websocketService.onSystemMessageUnreadCount(setNews);
      // What was read elsewhere without a connection here, nobody tells.
      const unfollow = websocketService.onConnectionChange((isConnected) => isConnected && void refresh());
      end = () => {
        unsubscribe();
        unfollow();
      };
      void refresh();
    };
    const cancel = deferUntilIdle ? afterInteractions(follow, deferMs) : runLater(follow, deferMs);
    return () => {
      cancel();
      end();
    };
  }, [deferUntilIdle, deferMs]);

  return { unreadCount, refresh };
}

const setNews = (news: number) => useUnreadCountsStore.setState({ news });

async function refresh(): Promise<void> {
  try {
    setNews(await messageService.getUnreadCount());
  } catch (error) {
    console.warn('[useUnreadMessageCount] Count not fetched:', error);
  }
}

function runLater(task: () => void, ms: number): () => void {
  const timer = clock.setTimeout(task, ms);
  return () => clock.clearTimeout(timer);
}
