import { useEffect, useEffectEvent, useState } from 'react';
import { missSession } from '@/services/auth/session';
import { onServiceRecovered } from '@/services/reachability';
import { websocketService } from '@/services/socket/websocketService';
import { useAuthStore } from '@/store/account/auth';
import { useChatStore } from '@/store/chat/chat';
import { resolveConversationAlias } from '@/store/chat/conversationIds';
import { useConversationStore } from '@/store/chat/conversations';
import { loadHistoryPage } from '@/sync/chat/chatHistory';
import { loadConversations } from '@/sync/chat/loadConversations';

/**
 * Sees to it that the device knows the user's conversations, and which one is the main one; what failed is made up for
 * as soon as the service can be reached. Answers whether it has failed, and the function that tries again.
 */
export function useMainConversationPreload(): { hasFailed: boolean; reload: () => Promise<void> } {
  const userId = useAuthStore(({ user }) => (user?.onboardingCompleted ? user.id : null));
  const isSignedOut = useAuthStore(({ user, isInitializing }) => !user && !isInitializing);
  const [hasFailed, setHasFailed] = useState(false);

  const reload = async () => {
    setHasFailed(false);
    try {
      await loadConversations();
    } catch (error) {
      console.log('[MainConversationPreload] Failed to preload:', (error as Error)?.message);
      return setHasFailed(true);
    }
    // It is loaded at the latest when it is opened.
    await preloadMainConversationCache().catch(() => undefined);
  };
  const load = useEffectEvent(reload);
  const loadAgain = useEffectEvent(() => {
    if (hasFailed) void reload();
  });

  useEffect(() => {
    if (userId !== null) void load();
  }, [userId]);
  useEffect(() => {
    // Nothing is asked of the service that would refuse it.
    if (isSignedOut) missSession();
  }, [isSignedOut]);
  useEffect(() => {
    const endings = [
      websocketService.onConnectionChange((isConnected) => isConnected && loadAgain()),
      onServiceRecovered(() => loadAgain()),
    ];
    return () => {
      for (const end of endings) end();
    };
  }, []);

  return { hasFailed, reload };
}

/** The main conversation is there when the user goes back to it, also without a network; an open one loads itself. */
async function preloadMainConversationCache(): Promise<void> {
  const { mainConversationId: id, currentConversationId } = useConversationStore.getState();
  if (!id || resolveConversationAlias(currentConversationId) === id) return;
  if (useChatStore.getState().getConversationCache(id).messages.length > 0) return;
  await loadHistoryPage(id, 1, (message) => message);
}
