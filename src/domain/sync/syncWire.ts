import type { MessageImage } from '@/domain/chat/chatMessage';
import type { ChatMessageMetadata } from '@/domain/chat/chatMetadata';
import type { SyncType } from './syncTypes';

/** The answer of GET /api/sync/changes. A type without news may be absent. */
export interface SyncChangesResponse {
  /** The service's clock before it read the records: where the next pull goes on. */
  serverTime: string;
  changes: Partial<Record<SyncType, SyncTypeChanges>>;
}

export interface SyncTypeChanges<Item = unknown> {
  updated: Item[];
  deletedIds: (number | string)[];
  /** The records are all that the service holds of the type, not only its changes. */
  reset?: boolean;
  /** Tasks and focus sessions come in pages, the newest change first. */
  hasMore?: boolean;
  nextCursor?: string | number | null;
}

/** One change in the body of POST /api/sync/push, { operations }. */
export interface SyncOperation {
  /** Stays with the change however often it is sent, so that nothing happens twice. */
  id: string;
  type: 'create' | 'update' | 'delete';
  entity: 'task' | 'habit' | 'cabinet' | 'subscription';
  /** A task's client id where it has one, else the decimal id. */
  entityId: string;
  data?: object;
  /** When the user made the change. */
  clientUpdatedAt: string;
}

/** Results by operation id; an operation without one was not applied. */
export interface SyncPushResponse {
  results: Record<string, SyncOperationResult>;
}

export interface SyncOperationResult {
  /** "ok" when the operation was applied; anything else means that it was not. */
  status: string;
  serverId?: number;
  serverUpdatedAt?: string;
}

/** A focus session as it is pulled. */
export interface SyncFocusSession {
  id: number;
  status: string;
  mode: string;
  elapsedSec: number;
  createdAt: string;
  finishedAt: string | null;
  summary?: string | null;
  taskId?: number | null;
  taskTitle?: string | null;
  taskCategory?: string | null;
  taskTags?: string[] | null;
  habitId?: number | null;
  habitTitle?: string | null;
  habitIcon?: string | null;
  habitColor?: string | null;
}

/** A chat message as it is pulled; without a conversation it belongs to the main one. */
export interface SyncChatMessage {
  id: string | number;
  conversationId?: string | number;
  clientMessageId?: string | null;
  content: string;
  role: string;
  timestamp: string;
  metadata?: ChatMessageMetadata | null;
  images?: MessageImage[];
}
