import { userStore } from '@/store/userStore';

interface ChatWebSearchState {
  enabled: boolean;
  setEnabled(enabled: boolean): void;
}

/** Whether the assistant may look things up on the web; asked at each send. */
export const useChatWebSearchStore = userStore<ChatWebSearchState>(
  (set) => ({ enabled: true, setEnabled: (enabled) => set({ enabled }) }),
  { name: 'chat-web-search-storage', fields: ['enabled'], version: 1 },
);

export const isChatWebSearchEnabled = (): boolean => useChatWebSearchStore.getState().enabled;
