import type { ChatMessageRecord } from './chatMessage';
import { isTurnReply } from './turnReplies';

export interface HistoryPage {
  messages: readonly ChatMessageRecord[];
  /** Nothing newer or older follows. */
  isNewest: boolean;
  isOldest: boolean;
}

/**
 * Replies that the service no longer has, although it has what stands around them: another one took their place while
 * the device could not hear of it.
 */
export function replacedReplies(held: readonly ChatMessageRecord[], page: HistoryPage): ChatMessageRecord[] {
  const names = new Set(page.messages.flatMap(({ id, clientMessageId }) => [id, clientMessageId]));
  const isServed = ({ id, clientMessageId }: ChatMessageRecord) =>
    names.has(id) || (!!clientMessageId && names.has(clientMessageId));
  const places = held.flatMap((message, place) => (isServed(message) ? place : []));
  const [first] = places;
  const last = places.at(-1);
  if (first === undefined) return [];
  return held
    .slice(page.isNewest ? 0 : first, page.isOldest ? undefined : last)
    .filter((message) => isTurnReply(message) && !isServed(message));
}
