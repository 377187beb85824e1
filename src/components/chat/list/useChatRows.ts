import { useState } from 'react';
import type { ChatMessageRecord } from '@/domain/chat/chatMessage';
import { buildChatRows, getStableMessageKey } from '@/services/chat/rows';

interface Waiting {
  isTyping: boolean;
  isStreaming: boolean;
}

type Messages = readonly ChatMessageRecord[];

/**
 * The rows of a chat. They stay the same until a message comes, goes or moves, so that a reply that grows draws itself
 * and not the whole list.
 */
export function useChatRows(messages: Messages, { isTyping, isStreaming }: Waiting) {
  const build = () => ({
    messages,
    isTyping,
    isStreaming,
    rows: buildChatRows(messages, { isTyping, isStreaming }),
    places: new Map(messages.map((message, place) => [getStableMessageKey(message), place])),
  });
  const [held, setHeld] = useState(build);
  const isCurrent =
    held.isTyping === isTyping && held.isStreaming === isStreaming && haveSameRows(held.messages, messages);
  const current = isCurrent ? held : build();
  if (!isCurrent) setHeld(current);
  const { rows, places } = current;
  const messageLookup: MessageLookup = { get: (key) => messages[places.get(key) ?? -1] };
  return { rows, messageLookup };
}

/** The messages by their keys. */
export interface MessageLookup {
  get(key: string): ChatMessageRecord | undefined;
}

const haveSameRows = (one: Messages, other: Messages): boolean =>
  one.length === other.length && one.every((message, place) => hasSameRow(message, other[place]));

const hasSameRow = (one: ChatMessageRecord, other: ChatMessageRecord | undefined): boolean =>
  one === other ||
  (other !== undefined &&
    getStableMessageKey(one) === getStableMessageKey(other) &&
    String(one.timestamp) === String(other.timestamp) &&
    one.metadata?.voiceSessionId === other.metadata?.voiceSessionId);
