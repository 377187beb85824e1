import { type ChatUpdateEvent, pushes } from '../../../src/domain/socket/protocol';
import { clock } from '../../../src/platform/clock';
import type { Call } from '../../core/endpoint';
import { iso } from '../../core/wallClock';
import type { StoredConversation } from './conversationStore';

/** Tells the user's devices; of a privacy chat only the one that has it open knows. */
export function tellChat(
  push: Call['push'],
  { id, isPrivate }: Pick<StoredConversation, 'id' | 'isPrivate'>,
  news: Omit<ChatUpdateEvent['payload'], 'conversationId'>,
  /** Null reaches the device that asked, too. */
  origin?: { sourceClientId: null },
): void {
  const payload = { ...news, conversationId: id, happenedAt: iso(clock.now()) };
  if (!isPrivate) push(pushes.chatUpdate, { ...origin, payload });
}
