import type { Service } from './area';
import type { Call } from './endpoint';

/** What a request does for an endpoint, for everything else: one transaction, of which the user's devices hear after it. */
export function storeAndTell<T>(
  { db, sockets }: Pick<Service, 'db' | 'sockets'>,
  userId: string,
  work: (push: Call['push']) => T,
  clientId: string | null = null,
): T {
  const told: (() => void)[] = [];
  const push: Call['push'] = (event, payload) =>
    told.push(() => sockets.pushFrom(clientId, userId, event, payload));
  const result = db.transaction(() => work(push)).immediate();
  for (const tell of told) tell();
  return result;
}
