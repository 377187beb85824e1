import type { ReactElement, Ref } from 'react';
import type { ChatMessageRecord } from '@/domain/chat/chatMessage';
import type { ChatListRow } from '@/services/chat/screenTypes';
import type { ChatMessageProps } from '../message/types';

/** What a list hands on to each of its messages as it is. */
export type RowOptions = Pick<
  ChatMessageProps,
  | 'onTaskPress'
  | 'onSubscriptionPress'
  | 'onFridgeItemPress'
  | 'onHabitPress'
  | 'onRetryMessage'
  | 'onDeleteMessage'
  | 'onQuoteMessage'
  | 'onQuickReply'
  | 'onMessageFeedback'
  | 'onRewriteTurn'
  | 'showAvatar'
  | 'chatStyle'
  | 'isDMMode'
  | 'otherUserAvatarUrl'
  | 'otherUsername'
> & {
  /** For the user's messages that name nobody themselves. */
  currentUserAvatarUrl?: string;
  currentUsername?: string;
  /** Whether the row of an awaited reply says that it takes a while. */
  showTypingText?: boolean;
  /** A reply of this conversation is coming in. */
  isStreaming?: boolean;
};

export interface ChatMessageListProps extends RowOptions {
  /** Another one gives a fresh list that begins at its newest message. */
  conversationId?: string;
  /** The newest first. */
  messages: readonly ChatMessageRecord[];
  isLoading: boolean;
  /** An older page is on its way. */
  isLoadingMore: boolean;
  hasMoreMessages: boolean;
  /** A reply is awaited. */
  isTyping: boolean;
  /** Asks for the next older page. It is called more often than there are pages. */
  onLoadMore: () => void;
  /** The user scrolls. */
  onScroll?: () => void;
  /** "flat" keeps all of its rows; it suits short lists. */
  listType?: 'flash' | 'flat';
  /** How much the composer covers. */
  bottomInset?: number;
}

/** How the list of a chat scrolls; the newest message is at its foot. */
export interface ChatScroller {
  scrollToNewest: () => void;
  /** Brings a row to where one reads. */
  scrollToRow: (row: ChatListRow) => void;
  /** Moves what is shown up by so many points. */
  scrollBy: (points: number) => void;
  /** Stays where it is when something grows, until the reader is back at the end. */
  stopFollowing: () => void;
}

export interface ChatRowsProps {
  ref: Ref<ChatScroller>;
  /** The newest first. */
  rows: readonly ChatListRow[];
  /** Stands above the oldest row. */
  historyEnd: ReactElement;
  bottomInset: number;
  hasMoreMessages: boolean;
  isLoadingMore: boolean;
  messageCount: number;
  onLoadMore: () => void;
  onScroll?: () => void;
  /** How far the newest end is away. */
  onDistance: (points: number) => void;
}
