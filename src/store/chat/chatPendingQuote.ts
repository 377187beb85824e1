import type { PendingQuote } from '@/services/chat/screenTypes';
import { userStore } from '@/store/userStore';

interface ChatPendingQuoteState {
  /** Chosen on another screen for the next message; the chat that takes it clears it. */
  quote: PendingQuote | null;
  setQuote(quote: PendingQuote): void;
  clear(): void;
}

export const useChatPendingQuoteStore = userStore<ChatPendingQuoteState>((set) => ({
  quote: null,
  setQuote: (quote) => set({ quote }),
  clear: () => set({ quote: null }),
}));
