import type { MessageImage } from './chatMessage';

/** A message as the service's history holds it. */
export interface ServerChatMessage {
  id?: string | number;
  clientMessageId?: string | null;
  /** "user"; "function" for the assistant's notes on its tools, which are no messages; anything else is a reply. */
  role: string;
  parts?: { text?: string }[];
  /** Partly with nested records, such as `habit`. */
  metadata?: Record<string, unknown> | null;
  images?: MessageImage[] | null;
  timestamp?: string;
}
