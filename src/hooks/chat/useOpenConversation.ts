import { useEffect, useEffectEvent, useState } from 'react';
import { websocketService } from '@/services/socket/websocketService';
import { useAuthStore } from '@/store/auth';
import { useConversationStore } from '@/store/conversations';
import { followChatUpdates } from '@/sync/chat/chatUpdates';
import { loadConversations } from '@/sync/chat/loadConversations';

/** The conversation that the chat shows; at first the main one. `hasFailed`: it is not known which that is. */
export function useOpenConversation() {
  const conversationId = useConversationStore((state) => state.currentConversationId) ?? undefined;
  const isSignedIn = useAuthStore((state) => state.user !== null);
  const [loadFailed, setLoadFailed] = useState(false);

  const reload = async () => {
    setLoadFailed(false);
    await loadConversations().catch(() => setLoadFailed(true));
  };
  const loadFirst = useEffectEvent(reload);
  const loadAgain = useEffectEvent(() => {
    if (loadFailed) void reload();
  });

  useEffect(() => {
    if (isSignedIn) void loadFirst();
  }, [isSignedIn]);
  useEffect(() => {
    const endings = [
      followChatUpdates(),
      websocketService.onConnectionChange((isConnected) => isConnected && loadAgain()),
    ];
    return () => {
      for (const end of endings) end();
    };
  }, []);

  return { conversationId, hasFailed: loadFailed && !conversationId, reload };
}
