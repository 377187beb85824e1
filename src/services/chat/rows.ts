import { type ChatMessageRecord, messageTime } from '@/domain/chat/chatMessage';
import { isTurnReply, replyHasSideEffects } from '@/domain/chat/turnReplies';
import { movedBy, startOfDay } from '@/domain/time/dayStart';
import type { ChatListRow, RewriteTargets } from './screenTypes';

/** A pause of this length within a day shows the time of what follows. */
export const TIME_DIVIDER_GAP_MS = 5 * 60_000;

interface Waiting {
  /** A reply is awaited. */
  isTyping?: boolean;
  /** It is coming, and shows so itself. */
  isStreaming?: boolean;
}

type Messages = readonly ChatMessageRecord[];

/** A chat's messages and rows, the newest first. */
interface Shown {
  messages: Messages;
  rows: readonly ChatListRow[];
}

/** The rows of a chat. What is older than the first change since `last` keeps its rows, and isn't drawn again. */
export function buildChatRows(
  messages: Messages,
  { isTyping = false, isStreaming = false }: Waiting = {},
  last: Shown = { messages: [], rows: [] },
): ChatListRow[] {
  const older = unchangedPart(messages, last);
  const oldestFirst = messages.slice(0, messages.length - older.messages.length).reverse();
  const rows: ChatListRow[] = [];
  const calls = new Set(
    older.rows.flatMap((row) => (row.type === 'voice-session' ? row.voiceSessionId : [])),
  );
  let lastTime = older.messages[0] && messageTime(older.messages[0]);
  let day = lastTime === undefined ? null : dayAround(lastTime);

  for (let place = 0; place < oldestFirst.length; place++) {
    const message = oldestFirst[place] as ChatMessageRecord;
    const messageKey = lastingKey(message);
    const time = messageTime(message);
    const date = new Date(time);

    if (!day || date < day.start || date >= day.end) {
      day = dayAround(time);
      rows.push({ key: `divider-${day.start.getTime()}`, type: 'divider', date: day.start, time: date });
    } else if (lastTime !== undefined && time - lastTime >= TIME_DIVIDER_GAP_MS) {
      rows.push({ key: `time-${messageKey}`, type: 'time', date, messageKey });
    }

    const voiceSessionId = message.metadata?.voiceSessionId;
    if (voiceSessionId) {
      const end = endOfCall(oldestFirst, place);
      const call = oldestFirst.slice(place, end);
      const name = `voice-session-${voiceSessionId}`;
      rows.push({
        // A call that was interrupted stands there more than once.
        key: calls.has(voiceSessionId) ? `${name}-${messageKey}` : name,
        type: 'voice-session',
        voiceSessionId,
        voiceSessionKeys: call.map(lastingKey),
      });
      calls.add(voiceSessionId);
      place = end - 1;
      lastTime = messageTime(call[call.length - 1] as ChatMessageRecord);
    } else {
      const recycleType = message.isUser ? 'msg-user' : 'msg-ai';
      rows.push({ key: messageKey, type: 'message', messageKey, recycleType });
      lastTime = time;
    }
  }

  const isAwaited = isTyping && !isStreaming && messages[0]?.isUser !== false;
  if (isAwaited) rows.push({ key: '__typing__', type: 'typing' });
  return [...rows.reverse(), ...older.rows];
}

/** The older messages whose rows are as they were, up to one that has a row of its own. */
function unchangedPart(messages: Messages, last: Shown): Shown {
  const moved = last.messages.length - messages.length;
  let start = messages.length;
  while (start > 0 && hasSameRow(messages[start - 1], last.messages[start - 1 + moved])) start--;
  while (messages[start]?.metadata?.voiceSessionId) start++;
  const newest = messages[start];
  const key = newest && lastingKey(newest);
  const row = last.rows.findIndex((held) => held.type === 'message' && held.messageKey === key);
  return row < 0
    ? { messages: [], rows: [] }
    : { messages: messages.slice(start), rows: last.rows.slice(row) };
}

export const haveSameRows = (one: Messages, other: Messages): boolean =>
  one.length === other.length && one.every((message, place) => hasSameRow(message, other[place]));

const hasSameRow = (one?: ChatMessageRecord, other?: ChatMessageRecord): boolean =>
  one === other ||
  (!!one &&
    !!other &&
    lastingKey(one) === lastingKey(other) &&
    messageTime(one) === messageTime(other) &&
    one.metadata?.voiceSessionId === other.metadata?.voiceSessionId);

function dayAround(time: number) {
  const start = startOfDay(new Date(time));
  return { start, end: startOfDay(movedBy(start, 1)) };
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
    editKey: lastingKey(question),
    ...(newest && isTurnReply(newest) && { regenerateKey: lastingKey(newest) }),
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
