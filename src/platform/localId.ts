import { clock } from './clock';
import { randomBase36 } from './randomId';

let lastId = 0;

/**
 * An id for a record that the service does not know yet: minus the time in milliseconds, and less than every one
 * before it, also those of earlier runs.
 */
export function nextLocalId(): number {
  lastId = Math.min(lastId - 1, -clock.now());
  return lastId;
}

/** A name that goes along with a record for good, so that its copies find each other when the service gives it an id. */
export const newClientId = (): string => `${-nextLocalId()}_${randomBase36(8)}`;

/** The id that a record of this name has until then. */
export const localIdOf = (clientId: string): number => -Number.parseInt(clientId, 10);
