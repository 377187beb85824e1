/*
 * Turns cached conversations into one flat list for browsing, with its counts and filtered views.
 * `collectHistory` builds the list, and the other two work on its items without reading the caches
 * again. Items carry real `Date` objects, on which filtering and sorting rely.
 */
import { type ChatMessageRecord, messageTime } from './chatMessage';
import type { ConversationCache } from './conversationCache';

/** One message of the history, whichever conversation it belongs to. */
export interface ChatHistoryItem {
  id: string;
  content: string;
  timestamp: Date;
  isUser: boolean;
}

export interface ChatHistoryStats {
  totalMessages: number;
  userMessages: number;
  aiMessages: number;
  conversationCount: number;
}

export interface ChatHistoryDateRange {
  startDate: Date | null;
  endDate: Date | null;
}

export interface ChatHistoryView {
  messageType: 'all' | 'user' | 'ai';
  sortOrder: 'newest' | 'oldest';
  dateRange: ChatHistoryDateRange;
}

/**
 * A record's timestamp may be a string or a `Date`; going through `messageTime` makes it a new
 * `Date` either way.
 */
export const toHistoryItem = (message: ChatMessageRecord): ChatHistoryItem => {
  const { id, content, isUser } = message;
  return { id, content, isUser, timestamp: new Date(messageTime(message)) };
};

/** Everything that was said in these conversations, each message once and the newest first. */
export function collectHistory(conversations: readonly ConversationCache[]): ChatHistoryItem[] {
  // Keyed by id: the first copy met wins, so the order of the conversations decides between
  // differing copies.
  const items = new Map<string, ChatHistoryItem>();
  for (const message of conversations.flatMap(({ messages }) => messages)) {
    if (message._isStreaming || !message.content?.trim() || items.has(message.id)) continue;
    items.set(message.id, toHistoryItem(message));
  }
  return inOrder([...items.values()], 'newest');
}

/**
 * `conversationCount` comes from the caller, since items don't tell which conversation they belong
 * to.
 */
export function countHistory(items: readonly ChatHistoryItem[], conversationCount: number): ChatHistoryStats {
  const userMessages = items.filter(({ isUser }) => isUser).length;
  const totalMessages = items.length;
  return { totalMessages, userMessages, aiMessages: totalMessages - userMessages, conversationCount };
}

/** The messages that the user wants to see; `words` are looked for in any case. */
export function viewHistory(
  items: readonly ChatHistoryItem[],
  { messageType, sortOrder, dateRange }: ChatHistoryView,
  words = '',
): ChatHistoryItem[] {
  const searched = words.trim().toLowerCase();
  const { startDate, endDate } = dateRange;
  // `setHours` changes its date and returns milliseconds, so it works on a copy to leave the
  // caller's date alone. The bounds cover whole local days; an absent date leaves that side open.
  const first = startDate ? new Date(startDate).setHours(0, 0, 0, 0) : Number.NEGATIVE_INFINITY;
  const last = endDate ? new Date(endDate).setHours(23, 59, 59, 999) : Number.POSITIVE_INFINITY;
  const shown = items.filter(({ isUser, content, timestamp }) => {
    const at = timestamp.getTime();
    // For "ai" the right side is false, so just the messages with `isUser` false pass.
    const isOfType = messageType === 'all' || isUser === (messageType === 'user');
    return isOfType && at >= first && at <= last && (!searched || content.toLowerCase().includes(searched));
  });
  return inOrder(shown, sortOrder);
}

/**
 * Sorts the given array itself, so callers must pass one of their own, as the spread and the
 * `filter` do. Passing `items` directly would reorder the caller's list. Equal times keep their
 * order in both directions.
 */
const inOrder = (items: ChatHistoryItem[], order: ChatHistoryView['sortOrder']) => {
  const direction = order === 'newest' ? -1 : 1;
  return items.sort((a, b) => direction * (a.timestamp.getTime() - b.timestamp.getTime()));
};
