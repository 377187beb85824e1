import type { AppUser } from '@/domain/account/appUser';
import type { ChatAction } from '@/domain/socket/protocol';
import type { Translate } from '@/i18n';
import type { LinkedTaskContext } from './chatTurn';

/**
 * What a turn needs of the screen that began it; the rest stands in the stores. A turn outlives its screen, so what is
 * called here must also do no harm once that is gone.
 */
export interface ChatMessageRuntime extends PollingControls {
  /** Without one the chat store's current conversation is meant. */
  conversationId?: string;
  isMainConversation: boolean;
  /** What the conversation was begun for, where the list of chats doesn't know it. */
  source?: string;
  currentUserAvatarUrl?: string;
  currentUsername?: string;
  user: AppUser | null;
  dayStartMinute: number;
  locale: string;
  t: Translate;
  showError(title: string, message?: string): void;
  linkedTaskContext?: LinkedTaskContext;
  /** Hears what the assistant did in each finished reply. */
  onActionComplete?(action: ChatAction): void;
}

/** What tells the polling how soon news may come. */
interface PollingControls {
  onUserActivity(): void;
  onMessageSent(): void;
  onAIResponseReceived(): void;
}
