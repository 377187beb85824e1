import { useEffect, useEffectEvent, useState } from 'react';
import { websocketService } from '@/services/socket/websocketService';
import { useAuthStore } from '@/store/auth';
import { resolveConversationAlias } from '@/store/conversationIds';
import { useConversationStore } from '@/store/conversations';
import { leaveConversation } from '@/store/discardConversation';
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

  // Another one has taken its place; the service's id for it is none.
  useEffect(() => {
    if (!conversationId) return;
    return () => {
      const { currentConversationId } = useConversationStore.getState();
      if (resolveConversationAlias(conversationId) !== currentConversationId)
        leaveConversation(conversationId);
    };
  }, [conversationId]);

  return { conversationId, hasFailed: loadFailed && !conversationId, reload };
}
