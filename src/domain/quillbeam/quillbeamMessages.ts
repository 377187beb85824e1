import { type ChatMessageRecord, messageTime } from '@/domain/chat/chatMessage';
import { timeAbove } from '@/domain/chat/messageOrder';
import { isEnded, type QuillbeamQueueItem } from './queueItem';

/** One message of the chat with the desktop bot. Its replies are written in the lines of `quillbeamTags`. */
export interface QuillbeamMessage
  extends Pick<ChatMessageRecord, 'id' | 'content' | 'isUser' | 'timestamp' | '_status' | 'metadata'> {
  conversationId?: string;
}

/** A reply that has told nothing yet. */
export const PROCESSING = '[status:processing]';

const MAX_MESSAGES = 1000;
const NO_REASON = 'Request failed.';

/** One message for each id, the last one given, in the order of their times; the oldest go where there are too many. */
export function mergeUniqueMessages(messages: readonly QuillbeamMessage[]): QuillbeamMessage[] {
  return [...new Map(messages.map((message) => [message.id, message])).values()]
    .sort((one, other) => messageTime(one) - messageTime(other))
    .slice(-MAX_MESSAGES);
}

export const promptId = (itemId: string | number): string => `dq:${itemId}:u`;
export const replyId = (itemId: string | number): string => `dq:${itemId}:a`;

/** The time for what is new: it stands at the end, whatever this device's clock says. */
export const timeAfter = (messages: readonly QuillbeamMessage[]): Date =>
  new Date(timeAbove(messages.slice(-1)));

/** The newest prompt whose reply has not ended yet. */
export function newestAwaited(messages: readonly QuillbeamMessage[]): string | null {
  const awaited = messages
    .filter(({ _status }) => _status === 'sending')
    .flatMap(({ id }) => REPLY_ID.exec(id)?.[1] ?? []);
  return awaited.at(-1) ?? null;
}

const REPLY_ID = /^dq:(.+):a$/;

/** What was asked and what came of it. */
export function toHistoryMessages(item: QuillbeamQueueItem): QuillbeamMessage[] {
  const { id, conversationId, prompt, createdAt, updatedAt, completedAt } = item;
  const of = conversationId ? { conversationId } : {};
  return [
    { ...of, id: promptId(id), content: prompt ?? '', isUser: true, timestamp: createdAt, _status: 'sent' },
    {
      ...of,
      ...replyOf(item),
      id: replyId(id),
      isUser: false,
      timestamp: completedAt || updatedAt || createdAt,
    },
  ];
}

/** How far a reply is. */
export function replyOf(item: QuillbeamQueueItem): Required<Pick<QuillbeamMessage, 'content' | '_status'>> {
  const steps = Array.isArray(item.progressSteps) ? item.progressSteps : [];
  if (item.status === 'failed') return { content: item.errorMessage || NO_REASON, _status: 'failed' };
  if (isEnded(item)) return { content: buildFinalContent(steps, item.response), _status: 'sent' };
  return { content: steps.join('\n') || PROCESSING, _status: 'sending' };
}

/** The steps and the reply, without the last steps' beginnings of that same reply. */
function buildFinalContent(steps: readonly string[], response: string | null | undefined): string {
  const reply = response ?? '';
  let end = steps.length;
  while (end > 0 && isBeginningOf(reply, steps[end - 1] ?? '')) end--;
  return [...steps.slice(0, end), reply].filter(Boolean).join('\n');
}

function isBeginningOf(reply: string, step: string): boolean {
  const text = step.startsWith(TEXT)
    ? step
        .slice(TEXT.length)
        .trim()
        .replace(/\.\.\.$/, '')
    : '';
  return text !== '' && reply.startsWith(text);
}

const TEXT = '[text]';

/** How much the bot can still remember, in percent, as its newest reply that tells it says. */
export function contextRemaining(messages: readonly QuillbeamMessage[]): number | null {
  for (let place = messages.length - 1; place >= 0; place--) {
    const { isUser, content = '' } = messages[place] ?? {};
    const percent = isUser ? null : /\[context\]\s*(\d+)%\s*remaining/i.exec(content)?.[1];
    if (percent) return Number(percent);
  }
  return null;
}
