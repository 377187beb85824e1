import { clock } from '@/platform/clock';
import { type ChatMessageRecord, messageTime } from './chatMessage';

/**
 * As much of a conversation as the assistant reads again for an answer, the newest first: all of the user's day and a
 * good part of what was before; in the main conversation, which never ends, not too much of it.
 */
export function getRecentMessages(
  messages: readonly ChatMessageRecord[],
  dayStartMinute = 0,
  isMainConversation = true,
  now = new Date(clock.now()),
): ChatMessageRecord[] {
  const dayStart = startOfDay(now, dayStartMinute);
  const today = messages.filter((message) => messageTime(message) >= dayStart).length;
  return messages.slice(0, isMainConversation ? Math.min(Math.max(30, today), 50) : Math.max(100, today));
}

function startOfDay(now: Date, dayStartMinute: number): number {
  const start = new Date(now);
  start.setHours(0, dayStartMinute, 0, 0);
  if (start > now) start.setDate(start.getDate() - 1);
  return start.getTime();
}
