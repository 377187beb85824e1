import type { ChatMessageRecord } from './chatMessage';

/** What the device holds of a conversation. */
export interface ConversationCache {
  /** The newest first. */
  messages: ChatMessageRecord[];
  /** The last page of the history that was loaded, from 1. */
  currentPage: number;
  /** Whether the service has older ones. */
  hasMoreMessages: boolean;
  /** When the service's messages were last merged, by this device's clock. */
  lastSyncTimestamp?: string;
}

/** Stands for every conversation without messages: readers get the same list each time. */
export const EMPTY_MESSAGES: ChatMessageRecord[] = [];

/** Stands for a conversation that the device does not hold yet. Never changed. */
export const DEFAULT_CONVERSATION_CACHE: ConversationCache = {
  messages: EMPTY_MESSAGES,
  currentPage: 1,
  hasMoreMessages: true,
};
