import { onSignOutWipe } from '@/services/auth/signOutWipe';
import { usersWork } from '@/sync/usersWork';

/** By conversation, the end of the last job; a conversation at rest has none. */
const chains = new Map<string, Promise<void>>();

/**
 * Runs the job once the conversation's earlier ones have ended, so that at most one turn of it is under way. The
 * promise ends with the job and never fails.
 */
export function enqueueChatSend(key: string, job: () => Promise<void>): Promise<void> {
  const isStillWanted = usersWork();
  const link = (chains.get(key) ?? Promise.resolve())
    .then(() => (isStillWanted() ? job() : undefined))
    .catch((error) => console.log('[chatSendQueue] queued send failed:', error));
  setTail(key, link);
  return link;
}

/** The jobs of a conversation that gets another id stay ahead of those to come. */
export function migrateChatSendQueueKey(fromKey: string, toKey: string): void {
  const moved = chains.get(fromKey);
  if (fromKey === toKey || !moved) return;
  chains.delete(fromKey);
  const held = chains.get(toKey);
  setTail(toKey, held ? Promise.all([held, moved]).then(() => undefined) : moved);
}

function setTail(key: string, tail: Promise<void>): void {
  chains.set(key, tail);
  void tail.then(() => {
    if (chains.get(key) === tail) chains.delete(key);
  });
}

onSignOutWipe(() => chains.clear());
