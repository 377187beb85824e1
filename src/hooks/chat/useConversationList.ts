import { useEffect, useEffectEvent, useState } from 'react';
import { chatEventEmitter } from '@/domain/chat/chatEvents';
import { listConversations } from '@/services/chat/conversationApi';
import { useConversationStore } from '@/store/chat/conversations';
import { loadConversations } from '@/sync/chat/loadConversations';

/** The user's chats, or with a `source` its conversations alone; kept current as long as their list is shown. */
export function useConversationList(source?: string) {
  const conversations = useConversationStore((state) =>
    source ? state.quillbeamConversations : state.conversations,
  );
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading');

  const load = useEffectEvent(async () => {
    try {
      await (source ? loadConversationsOf(source) : loadConversations());
      setState('ready');
    } catch (error) {
      console.log('[ConversationDrawer] Failed to load conversations:', (error as Error)?.message);
      setState('failed');
    }
  });
  useEffect(() => {
    void load();
    return chatEventEmitter.on('chat:conversationCreated', () => void load());
  }, []);

  const reload = () => {
    setState('loading');
    return load();
  };
  return { conversations, state, reload };
}

async function loadConversationsOf(source: string): Promise<void> {
  const { conversations } = await listConversations(source);
  useConversationStore.getState().setQuillbeamConversations(conversations);
}
