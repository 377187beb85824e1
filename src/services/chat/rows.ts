import { type ChatMessageRecord, messageTime } from '@/domain/chat/chatMessage';
import { isTurnReply, replyHasSideEffects } from '@/domain/chat/turnReplies';
import { startOfDay } from '@/domain/time/dayStart';
import type { ChatListRow, RewriteTargets } from './screenTypes';

/** A pause of this length within a day shows the time of what follows. */
export const TIME_DIVIDER_GAP_MS = 5 * 60_000;

interface Waiting {
  /** A reply is awaited. */
  isTyping?: boolean;
  /** It is coming, and shows so itself. */
  isStreaming?: boolean;
}

/** The rows of a chat. Messages and rows stand newest first. */
export function buildChatRows(
  messages: readonly ChatMessageRecord[],
  { isTyping = false, isStreaming = false }: Waiting = {},
): ChatListRow[] {
  const oldestFirst = [...messages].reverse();
  const rows: ChatListRow[] = [];
  const calls = new Set<string>();
  let day = '';
  let lastTime: number | undefined;

  for (let place = 0; place < oldestFirst.length; place++) {
    const message = oldestFirst[place] as ChatMessageRecord;
    const messageKey = getStableMessageKey(message);
    const time = messageTime(message);
    const date = new Date(time);

    if (getDateKey(date) !== day) {
      day = getDateKey(date);
      const midnight = startOfDay(date);
      rows.push({ key: `divider-${midnight.getTime()}`, type: 'divider', date: midnight, time: date });
    } else if (lastTime !== undefined && time - lastTime >= TIME_DIVIDER_GAP_MS) {
      rows.push({ key: `time-${messageKey}`, type: 'time', date, messageKey });
    }

    const voiceSessionId = message.metadata?.voiceSessionId;
    if (voiceSessionId) {
      const end = endOfCall(oldestFirst, place);
      const call = oldestFirst.slice(place, end);
      const name = `voice-session-${voiceSessionId}`;
      // A call that was interrupted stands there more than once.
      const key = calls.has(name) ? `${name}-${messageKey}` : name;
      calls.add(name);
      rows.push({
        key,
        type: 'voice-session',
        voiceSessionId,
        voiceSessionKeys: call.map(getStableMessageKey),
      });
      place = end - 1;
      lastTime = messageTime(call[call.length - 1] as ChatMessageRecord);
    } else {
      const recycleType = message.isUser ? 'msg-user' : 'msg-ai';
      rows.push({ key: lastingKey(message), type: 'message', messageKey, recycleType });
      lastTime = time;
    }
  }

  rows.reverse();
  const isAwaited = isTyping && !isStreaming && messages[0]?.isUser !== false;
  return isAwaited ? [{ key: '__typing__', type: 'typing' }, ...rows] : rows;
}

function endOfCall(oldestFirst: readonly ChatMessageRecord[], start: number): number {
  const voiceSessionId = oldestFirst[start]?.metadata?.voiceSessionId;
  let end = start + 1;
  while (end < oldestFirst.length && oldestFirst[end]?.metadata?.voiceSessionId === voiceSessionId) end++;
  return end;
}

/** What can be done again: only the newest turn, once it is over, and only when it has changed nothing. */
export function getRewriteTargets(
  messages: readonly ChatMessageRecord[],
  { isTyping, isStreaming }: Waiting = {},
): RewriteTargets | undefined {
  if (isTyping || isStreaming) return undefined;
  const place = messages.findIndex(({ isUser }) => isUser);
  const question = messages[place];
  if (!question || (question._status ?? 'sent') !== 'sent' || question.metadata?.voiceSessionId) {
    return undefined;
  }
  const replies = messages.slice(0, place);
  if (replies.some((reply) => reply._isStreaming || replyHasSideEffects(reply))) return undefined;
  const newest = replies[0];
  return {
    editKey: getStableMessageKey(question),
    ...(newest && isTurnReply(newest) && { regenerateKey: getStableMessageKey(newest) }),
  };
}

/** Names a message in lists. It changes once, when the service names the message. */
export function getStableMessageKey(message: ChatMessageRecord & { conversationId?: string }): string {
  const { conversationId, metadata, _tempId, id, clientMessageId, isUser, content } = message;
  const chat = conversationId || metadata?.conversationId || 'unknown-conversation';
  const unnamed = () => `legacy-${messageTime(message)}-${isUser ? 'u' : 'a'}-${content.slice(0, 24)}`;
  return `${chat}:${_tempId || id || clientMessageId || unnamed()}`;
}

/**
 * Names a message's row from its first moment on, so that nothing in it starts anew when the service names the message
 * or a reply has come in whole.
 */
export const lastingKey = (message: ChatMessageRecord): string =>
  message._streamId || message.clientMessageId || getStableMessageKey(message);

/** The day on this device's calendar. It is only compared. */
export function getDateKey(timestamp: ChatMessageRecord['timestamp']): string {
  const date = new Date(timestamp);
  return [date.getFullYear(), date.getMonth(), date.getDate()].join('-');
}
