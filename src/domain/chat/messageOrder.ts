import { sortedBy } from '@/domain/records/sortedBy';
import { clock } from '@/platform/clock';
import { type ChatMessageRecord, messageTime } from './chatMessage';

/**
 * The newest first. A reply that is still coming stays above what it answers, and what the user has written meanwhile
 * above the reply, whatever this device's clock says.
 */
export function newestFirst(messages: readonly ChatMessageRecord[]): ChatMessageRecord[] {
  const place = messages.findIndex(({ _isStreaming }) => _isStreaming);
  const others = sortedBy(messages.slice(place + 1), (message) => [-messageTime(message)]);
  const reply = messages[place];
  if (!reply) return others;
  const timestamp = timeAbove(others, reply.timestamp);
  return [...messages.slice(0, place), { ...reply, timestamp }, ...others];
}

/** The time, or one just after the newest message: the clock of a device may lag behind the service's. */
export function timeAbove(
  messages: readonly ChatMessageRecord[],
  time: Date | string = new Date(clock.now()),
): Date | string {
  const newest = messages[0] ? messageTime(messages[0]) : 0;
  return messageTime({ timestamp: time }) > newest ? time : new Date(newest + 1);
}
