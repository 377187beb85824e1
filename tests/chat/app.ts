import type { ChatMessageRuntime } from '@/domain/chat/chatMessageRuntime';
import { i18n } from '@/i18n';
import { getChatHistory } from '@/services/chat/chatHistoryApi';
import { websocketService } from '@/services/socket/websocketService';
import { useAuthStore } from '@/store/account/auth';
import { useChatStore } from '@/store/chat/chat';
import { createChatSender } from '@/sync/chat/chatSender';
import { rewriteTurn } from '@/sync/chat/turnRewrite';
import { syncIncremental } from '@/sync/syncEngine';

// The app's chat without its screens.

export { resolveConversationAlias, useConversationStore } from '@/store/chat/conversations';
export { loadConversations } from '@/sync/chat/loadConversations';
export { start } from '../chaos/app';

export const end = () => websocketService.disconnect();

export const isReady = (): boolean => !!useAuthStore.getState().user && websocketService.isConnected();

/** What the device shows of a conversation, the newest first. */
export const messages = (conversationId: string) =>
  useChatStore.getState().getConversationCache(conversationId).messages;

/** Merges what the service holds, as every look at the history does. */
export async function catchUp(conversationId: string): Promise<void> {
  const { messages: served } = await getChatHistory(1, 20, { conversationId });
  useChatStore.getState().syncWithServer(served, false, conversationId);
}

export const pull = () => syncIncremental(['messages'], undefined, { hasNews: true });

/** A chat screen that shows the conversation; `told` gets the notices that it shows. */
export function openChat(conversationId: string, told: string[] = []) {
  const nothing = () => {};
  const runtime: ChatMessageRuntime = {
    conversationId,
    isMainConversation: false,
    user: useAuthStore.getState().user,
    dayStartMinute: 0,
    locale: i18n.locale,
    t: i18n.t,
    showError: (title) => told.push(title),
    onUserActivity: nothing,
    onMessageSent: nothing,
    onAIResponseReceived: nothing,
  };
  return {
    conversationId,
    ...createChatSender(() => runtime),
    rewrite: (...change: [mode: 'regenerate' | 'edit', text?: string]) => rewriteTurn(runtime, ...change),
  };
}
