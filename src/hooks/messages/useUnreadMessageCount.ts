import { useEffect } from 'react';
import { afterInteractions } from '@/platform/afterInteractions';
import { messageService } from '@/services/messages/messageService';
import { websocketService } from '@/services/socket/websocketService';
import { useUnreadCountsStore } from '@/store/messages/unreadCounts';

/** The first screen does without it. */
const REST_MS = 800;

/** How many messages from the app's makers are unread, kept current by the service. */
export function useUnreadMessageCount(): number {
  useEffect(() => {
    const endings = [
      websocketService.onSystemMessageUnreadCount(setNews),
      // What was read elsewhere without a connection here, nobody tells.
      websocketService.onConnectionChange((isConnected) => isConnected && void refreshUnreadMessageCount()),
      afterInteractions(() => void refreshUnreadMessageCount(), REST_MS),
    ];
    return () => {
      for (const end of endings) end();
    };
  }, []);
  return useUnreadCountsStore(({ news }) => news);
}

const setNews = (news: number) => useUnreadCountsStore.setState({ news });

/** Never rejects. */
export async function refreshUnreadMessageCount(): Promise<void> {
  try {
    setNews(await messageService.getUnreadCount());
  } catch (error) {
    console.warn('[useUnreadMessageCount] Count not fetched:', error);
  }
}
