import { sortedBy } from '@/domain/records/sortedBy';
import { clock } from '@/platform/clock';
import { type ChatMessageRecord, messageTime } from './chatMessage';

/** The newest first; a reply that is still coming stays above what it answers, whatever this device's clock says. */
export function newestFirst(messages: readonly ChatMessageRecord[]): ChatMessageRecord[] {
  const [first, ...others] = sortedBy(messages, (message) => [
    message._isStreaming ? 0 : 1,
    -messageTime(message),
  ]);
  if (!first) return [];
  return first._isStreaming
    ? [{ ...first, timestamp: timeAbove(others, first.timestamp) }, ...others]
    : [first, ...others];
}

/** The time, or one just after the newest message: the clock of a device may lag behind the service's. */
export function timeAbove(
  messages: readonly ChatMessageRecord[],
  time: Date | string = new Date(clock.now()),
): Date | string {
  const newest = messages[0] ? messageTime(messages[0]) : 0;
  return messageTime({ timestamp: time }) > newest ? time : new Date(newest + 1);
}
