import type { ChatMode } from './chatMetadata';

/** One conversation with the assistant. */
export interface Conversation {
  /** The service's id; "temp-…" until the first message is sent. */
  id: string;
  /** Empty as long as the conversation is only on this device. */
  userId: string;
  title: string | null;
  isMain: boolean;
  /** What the conversation belongs to; absent counts as "chat". */
  source?: string;
  taskId?: number;
  task?: { id: number; title: string };
  /** Null for an ordinary chat; absent when whoever made the record does not know it. */
  chatMode?: ChatMode | null;
  /** A privacy chat: nothing of it stays once the user leaves it. */
  isTemporary?: boolean;
  createdAt: string;
  updatedAt: string;
  /** When its title was given. */
  clientUpdatedAt?: string;
  deletedAt: string | null;
  messageCount: number;
  lastMessage: { content: string; timestamp: string; role: 'user' | 'assistant' } | null;
  /** Not on the service yet. */
  _isTemp?: boolean;
}

export const isTempConversationId = (id: string | null | undefined): boolean =>
  typeof id === 'string' && id.startsWith('temp-');
