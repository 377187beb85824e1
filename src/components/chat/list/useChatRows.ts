import { useState } from 'react';
import type { ChatMessageRecord } from '@/domain/chat/chatMessage';
import { buildChatRows, haveSameRows, lastingKey } from '@/services/chat/rows';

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
  const waiting = { isTyping, isStreaming };
  const [found] = useState({ place: 0 });
  const [held, setHeld] = useState(() => ({ messages, ...waiting, rows: buildChatRows(messages, waiting) }));
  const isCurrent =
    held.isTyping === isTyping && held.isStreaming === isStreaming && haveSameRows(held.messages, messages);
  const rows = isCurrent ? held.rows : buildChatRows(messages, waiting, held);
  if (!isCurrent) setHeld({ messages, ...waiting, rows });
  return { rows, messageLookup: lookUpIn(messages, found) };
}

/** The messages by their keys. */
export interface MessageLookup {
  get(key: string): ChatMessageRecord | undefined;
}

/** Looks around the message that was found last: rows that are drawn one after the other stand side by side. */
function lookUpIn(messages: Messages, found: { place: number }): MessageLookup {
  const isAt = (place: number, key: string) => {
    const message = messages[place];
    return message !== undefined && lastingKey(message) === key;
  };
  return {
    get(key) {
      const start = Math.min(found.place, messages.length);
      for (let step = 0; step <= messages.length; step++) {
        const place = [start - step, start + step].find((candidate) => isAt(candidate, key));
        if (place === undefined) continue;
        found.place = place;
        return messages[place];
      }
      return undefined;
    },
  };
}
