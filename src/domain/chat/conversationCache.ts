import { type ChatMessageRecord, messageTime } from './chatMessage';

/** What the device holds of a conversation. */
export interface ConversationCache {
  /** The newest first. */
  messages: ChatMessageRecord[];
  /** The last page of the history that was loaded, from 1. */
  currentPage: number;
  /** Whether the service has older ones. */
  hasMoreMessages: boolean;
  /** Up to when the service's messages are here, by its own clock: a device may have the wrong date. */
  lastSyncTimestamp?: string;
  /** A privacy chat, as the stored copy says it: its entry in the list may not have been stored in time. */
  isPrivate?: boolean;
}

/** The new `lastSyncTimestamp` of a conversation that has taken in these messages of the service. */
export const syncedUntil = (messages: readonly ChatMessageRecord[], before?: string): string =>
  new Date(
    messages.reduce(
      (latest, message) => Math.max(latest, messageTime(message)),
      Date.parse(before ?? '') || 0,
    ),
  ).toISOString();

/** Stands for every conversation without messages: readers get the same list each time. */
export const EMPTY_MESSAGES: ChatMessageRecord[] = [];

/** Stands for a conversation that the device does not hold yet. Never changed. */
export const DEFAULT_CONVERSATION_CACHE: ConversationCache = {
  messages: EMPTY_MESSAGES,
  currentPage: 1,
  hasMoreMessages: true,
};
