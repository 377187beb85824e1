import { isOnlyHere } from './cacheLimits';
import { type ChatMessageRecord, messageTime } from './chatMessage';

/** What the service has not answered by then, it has failed to answer. */
export const LONGEST_TURN_MS = 2 * 60_000;

/** Whether a conversation's newest message is on its way, or being answered as far as the device can know. */
export function awaitsReply(newest: ChatMessageRecord, now: number): boolean {
  const { isUser, metadata, _status, _isLeftAlone } = newest;
  if (!isUser || _status === 'sending') return isUser;
  const isAnswered = isOnlyHere(newest) || _isLeftAlone || !!metadata?.voiceSessionId;
  return !isAnswered && Math.abs(now - messageTime(newest)) < LONGEST_TURN_MS;
}
