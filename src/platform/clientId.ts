import { randomBase36, randomUuid } from './randomId';

const clientId = randomUuid() ?? `client_${Date.now()}_${randomBase36(6)}`;

/** Names this run of the app to the service, which marks the changes that it caused with it. */
export function getClientId(): string {
  return clientId;
}
