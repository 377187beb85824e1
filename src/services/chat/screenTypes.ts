import type { ChatMessageMetadata, QuotedMessage } from '@/domain/chat/chatMetadata';
import type { ChatSendOptions, FocusCompletionContext } from '@/domain/chat/chatTurn';

export type { ChatUpdateEvent } from '@/domain/socket/protocol';

/** What others may do with a conversation that is on screen. */
export interface ChatContainerHandle {
  conversationId?: string;
  /** Sends it as if the user had written it. */
  sendMessage(text: string, options?: ChatSendOptions): void;
  /** Ends with the turn. */
  startChat(text: string): Promise<void>;
  summarizeAndPraise(): void;
  /** Shows it on the assistant's side; the service never gets it. */
  addSystemMessage(content: string, metadata?: ChatMessageMetadata): void;
  /** Shows it on the user's side; the service never gets it. */
  addUserMessage(content: string): void;
}

/** One row of a chat, named by a key that no other row of its list has. */
export type ChatListRow = { key: string } & (
  | { type: 'typing' }
  /** Begins a day: its midnight, and the time of its first message. */
  | { type: 'divider'; date: Date; time: Date }
  /** Stands above a message that came after a pause. */
  | { type: 'time'; date: Date; messageKey: string }
  /** A voice call, folded into one row; its messages oldest first. */
  | { type: 'voice-session'; voiceSessionId: string; voiceSessionKeys: string[] }
  /** `recycleType` says which rows may be redrawn as this one. */
  | { type: 'message'; messageKey: string; recycleType: 'msg-user' | 'msg-ai' }
);

/** The rows whose turn may be done again: the user's text changed, or the reply asked for anew. */
export interface RewriteTargets {
  editKey: string;
  regenerateKey?: string;
}

/** The report of a focus session, on its way to the chat. */
export interface FocusCompletionPayload {
  focusType: FocusCompletionContext['focusType'];
  taskTitle: string;
  userSummary: string;
  focusDurationInSeconds: number;
  taskId?: number;
  habitId?: number;
  habitTitle?: string;
  currentSubtask?: string;
  subtaskProgress?: { total: number; completed: number };
  subtasks?: { title: string; status: string }[];
}

/** A quote that another screen has chosen for the next message; its text is at most 500 characters and "…". */
export type PendingQuote = QuotedMessage;
