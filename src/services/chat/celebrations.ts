import type { ChatMessageRecord } from '@/domain/chat/chatMessage';
import { keyValueStore } from '@/platform/storage';

interface Celebration {
  conversationId: string;
  messageId: string;
  kind: string;
}

const FIRED = 'chat-celebrations-fired-v1';
const MOST_FIRED = 200;

const listeners = new Set<(celebration: Celebration) => boolean>();

/** The listener answers whether it has shown the celebration. Returns the function that removes it. */
export function onCelebration(listener: (celebration: Celebration) => boolean): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Celebrates a reply that asks for it, once: what nobody could show stays for the next time. */
export function celebrateIfNeeded(
  conversationId: string,
  { id, clientMessageId, metadata }: Pick<ChatMessageRecord, 'id' | 'clientMessageId' | 'metadata'>,
): void {
  const kind = metadata?.celebration?.kind;
  const ids = [id, clientMessageId].filter((one) => !!one) as string[];
  const [messageId] = ids;
  if (!kind || !messageId) return;
  const fired = readFiredIds();
  if (ids.some((one) => fired.includes(one))) return;
  const shown = [...listeners].map((listener) => isShownBy(listener, { conversationId, messageId, kind }));
  if (shown.includes(true)) markFired([...fired, ...ids]);
}

function isShownBy(listener: (celebration: Celebration) => boolean, celebration: Celebration): boolean {
  try {
    return listener(celebration) === true;
  } catch (error) {
    console.log('[celebration] listener failed:', error);
    return false;
  }
}

function readFiredIds(): string[] {
  try {
    const ids: unknown = JSON.parse(keyValueStore.getString(FIRED) ?? '[]');
    return Array.isArray(ids) ? ids.filter((id) => typeof id === 'string') : [];
  } catch {
    return [];
  }
}

function markFired(ids: string[]): void {
  try {
    keyValueStore.set(FIRED, JSON.stringify(ids.slice(-MOST_FIRED)));
  } catch {
    // The same message may then celebrate once more.
  }
}
