import { useCallback, useEffect, useState } from 'react';
import { getOrCreateOfficialDM } from '@/services/chat/conversationApi';
import { getDirectUnreadCount } from '@/services/messages/directMessageApi';
import { websocketService } from '@/services/socket/websocketService';
import { useUnreadCountsStore } from '@/store/messages/unreadCounts';

/** How many messages of other people are unread; whoever shows it refreshes it at each visit, also the first. */
export function useTotalDMUnreadCount() {
  const unreadCount = useUnreadCountsStore(({ letters }) => letters);
  useEffect(() => websocketService.onDMMessage(() => void refresh()), []);
  return { unreadCount, refresh };
}

async function refresh(): Promise<void> {
  const letters = await getDirectUnreadCount().catch(() => null);
  if (letters !== null) useUnreadCountsStore.setState({ letters });
}

/** The same for the conversation with the support alone. */
export function useOfficialDMUnreadCount() {
  const [conversationId, setConversationId] = useState<string | null>(null);
  const [unreadCount, setUnreadCount] = useState(0);
  const refresh = useCallback(async () => {
    if (conversationId) await getDirectUnreadCount(conversationId).then(setUnreadCount, () => undefined);
  }, [conversationId]);
  useEffect(() => {
    getOrCreateOfficialDM().then(
      ({ conversation }) => setConversationId(conversation.id),
      () => undefined,
    );
  }, []);
  useEffect(() => void refresh(), [refresh]);
  return { unreadCount, refresh };
}
