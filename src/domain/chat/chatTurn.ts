import type { ChatAction } from '@/domain/socket/protocol';
import type { TaskPriority, TaskStatus } from '@/domain/tasks/task';
import type { ChatMessageRecord, MessageImage } from './chatMessage';
import type { ChatMessageMetadata, ChatMode, QuotedMessage, TaskMention } from './chatMetadata';

/** What goes along with the text of one send. */
export interface ChatSendOptions extends SharedTurnFields {
  taskMentions?: TaskMention[];
  isModeEntry?: boolean;
  voiceMode?: boolean;
  requestContext?: TurnContext;
  /** When it was said, where that is no longer now. */
  saidAt?: number;
}

/** A turn as the service takes it, over the live connection and as a plain request. */
export interface ChatTurnRequest extends SharedTurnFields, TurnContext {
  message: string;
  /** When it was said, as the device's long local date text. */
  timestamp: string;
  /** What the same clock shows as the turn goes out, as ISO text: between the two it waited, however wrong the clock is. */
  sentAt: string;
  userTimezone: string;
  clientMessageId?: string;
  conversationId?: string;
  taskMentions?: { id: string; title: string }[];
  isModeEntry?: true;
  voiceMode?: true;
  webSearch: boolean;
  /** The history as a text, the newest message first. */
  historyContextBlock?: string;
  /** The same as records, the oldest first. */
  contextHistory?: ContextHistoryEntry[];
}

interface SharedTurnFields extends StreamedTurnFields {
  linkedTaskContext?: LinkedTaskContext;
  quotedMessage?: QuotedMessage;
  /** Under which message the button was that was tapped. */
  answeredMessageId?: string;
  images?: MessageImage[];
  /** "image" for a message that is only pictures. */
  messageKind?: string;
  model?: string;
  /** Null once the user has left the mode that the conversation was in. */
  chatMode?: ChatMode | null;
  voiceSessionId?: string;
  pipeline?: string;
  rewrite?: { mode: RewriteMode; targetMessageId: string };
}

/** Only a turn over the live connection carries these. */
interface StreamedTurnFields {
  focusCompletionContext?: FocusCompletionContext;
  speech?: { voice: string; tone: string };
  /** The messages that are answered as one turn, when they are several. */
  batchMessages?: BatchMessageEntry[];
}

export interface TurnContext {
  conversationMeta?: { isMain: boolean; source: string };
  userContext?: { nickname?: string; preferredLanguage?: string; dayStartMinute?: number };
}

export type RewriteMode = 'regenerate' | 'edit';

/** The task that a conversation belongs to. */
export interface LinkedTaskContext {
  taskId: number;
  title: string;
  description: string | null;
  status: TaskStatus;
  priority: TaskPriority;
  dueAt: string | null;
  subtasks: { id: number; title: string; status: TaskStatus }[];
}

/** A focus session that has just ended. */
export interface FocusCompletionContext {
  focusType: 'task' | 'habit' | 'none';
  taskId?: number;
  taskTitle?: string;
  habitTitle?: string;
  focusDurationSeconds: number;
  completedSubtasks?: number;
  totalSubtasks?: number;
}

export interface BatchMessageEntry {
  content: string;
  clientMessageId: string;
  /** When the message was sent off, as ISO text. */
  timestamp: string;
  messageKind?: string;
  images?: MessageImage[];
}

export interface ContextHistoryEntry {
  role: 'user' | 'model';
  parts: [{ text: string }];
  metadata?: ChatMessageMetadata;
  timestamp: string;
}

/** A finished turn. */
export interface ChatTurnReply {
  message: ChatMessageRecord;
  action?: ChatAction;
  /** Where the turn went, also when the request named no conversation. */
  conversationId?: string;
  generatedTitle?: string;
  aiReaction?: AiReactionNews;
  rewrite?: TurnRewrite;
}

/** A reaction and the user's message that it is for, by either id. */
export interface AiReactionNews {
  emoji: string;
  userClientMessageId?: string;
  userMessageId?: string;
}

export interface TurnRewrite {
  mode: RewriteMode;
  /** The replies that went. */
  removedMessageIds: string[];
  /** The user's text as it now stands. */
  content: string;
  userClientMessageId: string;
}
