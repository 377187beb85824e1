import type { MessageImage } from '@/domain/chat/chatMessage';

/** One message between two people. */
export interface DMMessage {
  /** The service's; it takes over the name under which the message was sent. */
  id: string;
  conversationId: string;
  /** May be empty beside pictures. */
  content: string;
  isUser: boolean;
  timestamp: Date;
  images?: MessageImage[];
  /** On this device; whatever the service has is "sent". */
  _status: 'sending' | 'sent' | 'failed';
  _canRetry?: boolean;
  /** The service has refused it itself, such as for want of the other's account. */
  _isHopeless?: boolean;
}

/** Both lists in one, the newest first. A message that comes again takes its earlier copy's place. */
export function withMessages(held: readonly DMMessage[], incoming: readonly DMMessage[]): DMMessage[] {
  const all = new Map([...incoming, ...held].reverse().map((message) => [message.id, message]));
  return newestFirst([...all.values()].reverse());
}

/**
 * What a conversation shows: its history with what was refused at its place in time, and on top what has yet to be sent.
 */
export function shownMessages(
  history: readonly DMMessage[],
  refused: readonly DMMessage[],
  waiting: readonly DMMessage[],
): DMMessage[] {
  // The service may have taken a message whose answer was lost.
  const sent = new Set(history.map(({ id }) => id));
  const isMissing = ({ id }: DMMessage) => !sent.has(id);
  const past = refused.length > 0 ? newestFirst([...refused.filter(isMissing), ...history]) : history;
  return [...waiting.filter(isMissing).reverse(), ...past];
}

const newestFirst = (messages: DMMessage[]) =>
  messages.sort((a, b) => b.timestamp.getTime() - a.timestamp.getTime());
