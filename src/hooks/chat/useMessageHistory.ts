import { useEffect, useState } from 'react';
import {
  type ChatHistoryItem,
  type ChatHistoryStats,
  collectHistory,
  countHistory,
} from '@/domain/chat/messageHistory';
import { getMessageStats } from '@/services/chat/chatHistoryApi';
import { useChatStore } from '@/store/chat/chat';
import { isPrivacyTempConversation } from '@/store/chat/conversations';
import { whenReadBack } from '@/sync/readBack';

interface MessageHistory {
  items: ChatHistoryItem[];
  stats: ChatHistoryStats;
  isLoading: boolean;
}

const NOTHING = { items: [], stats: countHistory([], 0) };

/** What the device holds of all conversations at this moment, and how much was said in all. */
export function useMessageHistory(): MessageHistory {
  const [history, setHistory] = useState<MessageHistory>({ ...NOTHING, isLoading: true });
  useEffect(() => {
    let isShown = true;
    const show = (part: Partial<MessageHistory>) => {
      if (isShown) setHistory((before) => ({ ...before, ...part }));
    };
    const load = async () => {
      const counting = getMessageStats();
      await whenReadBack(useChatStore);
      const held = heldHistory();
      // What the device holds needs no network; only when it holds nothing is it not known yet whether there is any.
      show({ ...held, isLoading: held.items.length === 0 });
      const { total: totalMessages, ...counts } = await counting;
      show({ isLoading: false, ...(totalMessages > 0 && { stats: { ...counts, totalMessages } }) });
    };
    load().catch((error: unknown) => {
      console.log('[ChatHistoryList] Failed to load data:', (error as Error)?.message);
      show({ ...NOTHING, isLoading: false });
    });
    return () => {
      isShown = false;
    };
  }, []);
  return history;
}

/** Private chats are in no history, the open one neither. */
function heldHistory() {
  const conversations = Object.entries(useChatStore.getState().conversationCaches)
    .filter(([id, { isPrivate }]) => !isPrivate && !isPrivacyTempConversation(id))
    .map(([, conversation]) => conversation);
  const items = collectHistory(conversations);
  return { items, stats: countHistory(items, conversations.length) };
}
