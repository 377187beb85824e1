import { clock } from '@/platform/clock';
import type { ChatMessageRecord } from './chatMessage';
import type { ServerChatMessage } from './serverMessage';
import { normalizeStoredMetadata } from './storedMetadata';

/** A message of the service's history as the app holds it. */
export function convertMessage(stored: ServerChatMessage): ChatMessageRecord {
  const { clientMessageId, images } = stored;
  const parts = Array.isArray(stored.parts) ? stored.parts : [];
  const text = parts.find((part) => part?.text !== undefined)?.text || '';
  const isUser = stored.role === 'user';
  // The service writes a camera in place of the text of a message that is only pictures.
  const isOnlyPictures = isUser && !!images?.length && text.trim() === '📷';
  const content = isOnlyPictures ? '' : text;
  const time = Date.parse(stored.timestamp ?? '');
  const timestamp = new Date(Number.isNaN(time) ? clock.now() : time);
  return {
    id: String(stored.id || clientMessageId || `msg-${timestamp.getTime()}-${content.length}`),
    content,
    isUser,
    timestamp,
    ...(clientMessageId && { clientMessageId: String(clientMessageId) }),
    metadata: normalizeStoredMetadata({
      ...stored.metadata,
      ...(isOnlyPictures && { messageKind: 'image' }),
    }),
    ...(images && { images }),
  };
}

/** A page of the history without the assistant's notes on its tools. */
export const convertMessages = (stored: readonly ServerChatMessage[]): ChatMessageRecord[] =>
  stored.filter(({ role }) => role !== 'function').map(convertMessage);
