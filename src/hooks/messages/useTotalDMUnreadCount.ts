import { useCallback, useEffect, useState } from 'react';
import { getOrCreateOfficialDM } from '@/services/chat/conversationApi';
import { getDirectUnreadCount } from '@/services/messages/directMessageApi';
import { websocketService } from '@/services/socket/websocketService';

/** How many messages of other people are unread; whoever shows it also refreshes it at the return to its screen. */
export function useTotalDMUnreadCount() {
  const [unreadCount, setUnreadCount] = useState(0);
  const refresh = useCallback(() => getDirectUnreadCount().then(setUnreadCount, () => undefined), []);
  useEffect(() => {
    void refresh();
    return websocketService.onDMMessage(() => void refresh());
  }, [refresh]);
  return { unreadCount, refresh };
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
