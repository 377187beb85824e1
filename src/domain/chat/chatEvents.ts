import { eventBus } from '@/domain/records/eventBus';

interface ConversationNews {
  conversationId: string;
  title?: string | null;
  source: string;
}

interface ChatEvents {
  'chat:messageAdded': { conversationId: string; source: string };
  'chat:conversationCreated': ConversationNews;
  'chat:conversationUpdated': ConversationNews;
  /** The assistant has said it by itself, while the user looks at something else. */
  'chat:saidUnasked': { text: string };
  'chat:refresh': { reason: string };
}

/** Tells the chat's screens what has changed beside what they do themselves. */
export const chatEventEmitter = eventBus<ChatEvents>('ChatEventEmitter');

const { emit } = chatEventEmitter;

export const emitChatMessageAdded = (conversationId: string, source = 'sync'): void =>
  emit('chat:messageAdded', { conversationId, source });

export const emitConversationCreated = (
  conversationId: string,
  title?: string | null,
  source = 'sync',
): void => emit('chat:conversationCreated', { conversationId, title, source });

export const emitConversationUpdated = (
  conversationId: string,
  title?: string | null,
  source = 'sync',
): void => emit('chat:conversationUpdated', { conversationId, title, source });

export const emitSaidUnasked = (text: string): void => emit('chat:saidUnasked', { text });

export const emitChatRefresh = (reason: string): void => emit('chat:refresh', { reason });
