import { type ChatMessageRecord, messageTime } from '@/domain/chat/chatMessage';
import type { ContextHistoryEntry } from '@/domain/chat/chatTurn';
import { zoneClock } from '@/domain/time/zoneClock';

/** The messages as a text that the assistant reads, one a line, in the given order; nothing for none. */
export function buildHistoryContextBlock(
  messages: readonly ChatMessageRecord[] | undefined,
  timezone: string,
): string | undefined {
  if (!Array.isArray(messages) || messages.length === 0) return undefined;
  const lines = messages.map((message) =>
    JSON.stringify({
      role: message.isUser ? 'user' : 'assistant',
      localTimestamp: formatDateParts(messageTime(message), timezone),
      timezone,
      content: message.content,
    }),
  );
  return ['<chat_history>', ...lines, '</chat_history>'].join('\n');
}

/** The same messages, the newest first, as records that run from the oldest on. */
export const contextHistoryOf = (messages: readonly ChatMessageRecord[]): ContextHistoryEntry[] =>
  messages
    .map(
      ({ isUser, content, metadata, timestamp }): ContextHistoryEntry => ({
        role: isUser ? 'user' : 'model',
        parts: [{ text: content }],
        metadata,
        timestamp: typeof timestamp === 'string' ? timestamp : timestamp.toISOString(),
      }),
    )
    .reverse();

/** YYYY-MM-DD HH:mm in the zone. */
export const formatDateParts = (instant: number, timeZone: string): string =>
  zoneClock(instant, timeZone).toISOString().slice(0, 16).replace('T', ' ');
