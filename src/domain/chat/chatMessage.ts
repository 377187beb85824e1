import type { ChatMessageMetadata } from './chatMetadata';

/** One chat message. Its conversation is the one under which it is held. */
export interface ChatMessageRecord extends SendState {
  /** The service's id, or one made on the device until the service names it (`newChatId`). */
  id: string;
  /** Markdown in replies; empty for a message that is only pictures. */
  content: string;
  /** False for the assistant's replies and for notices. */
  isUser: boolean;
  /** A date, or its ISO text once the message was stored on the device; `messageTime` reads both. */
  timestamp: Date | string;
  /** The id under which the message travelled; ties the service's copy to the one made here. */
  clientMessageId?: string;
  metadata?: ChatMessageMetadata;
  images?: MessageImage[];
  userAvatarUrl?: string;
  username?: string;
}

/** What only this device knows of a message; the service never gets it. */
interface SendState {
  /** A user's message that the service has not confirmed. */
  _isOptimistic?: boolean;
  /** Its first id, as long as it is unconfirmed. */
  _tempId?: string;
  /** Absent reads as "sent". */
  _status?: 'sending' | 'sent' | 'failed';
  _canRetry?: boolean;
  _retryCount?: number;
  /** Why the send failed, as it is shown. */
  _error?: string;
  /** No answer of the service came, so that it is sent again by itself once there is a connection. */
  _isLost?: boolean;
  /** The service has the message and failed to answer it, so that its copy of it is no good news. */
  _isUnanswered?: boolean;
  /** The user has deleted its reply; another is not to be expected. */
  _isLeftAlone?: boolean;
  /** A reply whose text is still coming. */
  _isStreaming?: boolean;
  /** Under which a reply came in, before the service named it. */
  _streamId?: string;
}

export interface MessageImage {
  url: string;
  thumbnailUrl?: string;
  width?: number;
  height?: number;
  /** Of a medicine's photo, as the camera asked for it. */
  step?: number;
}

/** Milliseconds since 1970; 0 for a time that can't be read. */
export const messageTime = ({ timestamp }: Pick<ChatMessageRecord, 'timestamp'>): number =>
  new Date(timestamp).getTime() || 0;
