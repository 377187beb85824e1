import type { AppUser } from '@/domain/account/appUser';
import type { ChatAction } from '@/domain/socket/protocol';
import type { Task } from '@/domain/tasks/task';
import type { Translate } from '@/i18n';
import type { ChatMessageActions } from './chatMessageActions';
import type { LinkedTaskContext } from './chatTurn';
import type { Conversation } from './conversation';

/** Everything that a send needs to know and to do for the conversation on the screen. */
export interface ChatMessageRuntime extends ChatMessageActions, PollingControls {
  /** Without one the chat store's current conversation is meant. */
  conversationId?: string;
  isMainConversation: boolean;
  currentUserAvatarUrl?: string;
  currentUsername?: string;
  user: AppUser | null;
  dayStartMinute: number;
  locale: string;
  t: Translate;
  showError(title: string, message?: string): void;
  showSuccess(title: string, message?: string): void;
  /** The assistant is writing in this conversation, whichever screen asked it. */
  isTyping: boolean;
  updateTypingStatus(conversationId: string, isTyping: boolean): void;
  isStreaming: boolean;
  linkedTaskContext?: LinkedTaskContext;
  updateTaskCache(task: Task): void;
  /** Hears what the assistant did in each finished reply. */
  onActionComplete?(action: ChatAction): void;
  addMessage(message: Parameters<ChatMessageActions['addMessageToConversation']>[1]): void;
  updateConversation(id: string, patch: Partial<Conversation>): void;
  replaceTempConversation(tempId: string, conversation: Conversation): void;
}

/** What tells the polling how soon news may come. */
interface PollingControls {
  isOnline: boolean;
  refreshNow(): void;
  onUserActivity(): void;
  onMessageSent(): void;
  onAIResponseReceived(): void;
}
