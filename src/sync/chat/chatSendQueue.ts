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

/**
 * The jobs of a conversation that gets another id stay ahead of those to come. Answers the end of those that the other
 * id had already: the one under way here must wait for it.
 */
export function migrateChatSendQueueKey(fromKey: string, toKey: string): Promise<void> | undefined {
  const moved = chains.get(fromKey);
  const held = chains.get(toKey);
  if (fromKey === toKey || !moved) return undefined;
  chains.delete(fromKey);
  setTail(toKey, held ? Promise.all([held, moved]).then(() => undefined) : moved);
  return held;
}

function setTail(key: string, tail: Promise<void>): void {
  chains.set(key, tail);
  void tail.then(() => {
    if (chains.get(key) === tail) chains.delete(key);
  });
}

onSignOutWipe(() => chains.clear());
