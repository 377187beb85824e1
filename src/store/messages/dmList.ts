import { clock } from '@/platform/clock';
import type { DMConversation } from '@/services/chat/conversationApi';
import { userStore } from '@/store/userStore';

interface DMListState {
  /** In the service's order. */
  conversations: DMConversation[];
  /** The list has been fetched since it was last emptied. */
  isInitialized: boolean;
  /** When it was. */
  lastSyncAt: number | null;
  hasHydrated: boolean;
  setConversations(conversations: DMConversation[]): void;
  /** Something was written since, so the next look at the list fetches it. */
  noteNews(): void;
}

/** With whom the user writes, as the service said last. */
export const useDMListStore = userStore<DMListState>(
  (set) => ({
    conversations: [],
    isInitialized: false,
    lastSyncAt: null,
    hasHydrated: false,
    setConversations: (conversations) => set({ conversations, isInitialized: true, lastSyncAt: clock.now() }),
    noteNews: () => set({ lastSyncAt: null }),
  }),
  { name: 'dm-list-store', fields: ['conversations', 'isInitialized', 'lastSyncAt'] },
);

export const useDMConversations = () => useDMListStore((state) => state.conversations);
