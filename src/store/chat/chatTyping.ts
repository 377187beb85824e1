import { userStore } from '@/store/userStore';
import { resolveConversationAlias } from './conversationIds';

interface ChatTypingState {
  /** The conversations for which the assistant is writing out of sight. */
  typing: Record<string, true>;
  updateTypingStatus(conversationId: string, isTyping: boolean): void;
}

/** The same for every screen that shows a conversation, whichever of them asked the assistant. */
export const useChatTypingStore = userStore<ChatTypingState>((set, get) => ({
  typing: {},
  updateTypingStatus(conversationId, isTyping) {
    const id = resolveConversationAlias(conversationId);
    if (!id || !!get().typing[id] === isTyping) return;
    const { [id]: _ended, ...others } = get().typing;
    set({ typing: isTyping ? { ...others, [id]: true } : others });
  },
}));

export const useIsAssistantTyping = (conversationId: string | null | undefined): boolean =>
  useChatTypingStore(({ typing }) => !!typing[resolveConversationAlias(conversationId) ?? '']);
