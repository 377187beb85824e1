import type { SyncOperation, SyncOperationResult, SyncTypeChanges } from '../../src/domain/sync/syncWire';
import type { Call, RequestUser } from './endpoint';

/** What a device asks of one kind of record. */
export interface Pull {
  userId: string;
  /** Milliseconds; 0 asks for everything. */
  since: number;
  /** The place in a long history from which to go on: the `nextCursor` of the page before. */
  cursor?: string;
  /** The address by which the device reaches the service. */
  serviceUrl: string;
}

export type Puller = (pull: Pull) => SyncTypeChanges;

/** One change that a device made in the meantime. */
export interface Operation {
  type: SyncOperation['type'];
  /** The id that the device or the service gave the record. */
  entityId: string;
  data: object;
  clientUpdatedAt: number;
}

export type PushCall = Pick<Call<unknown, unknown, unknown, RequestUser>, 'user' | 'push'>;

export interface Pusher {
  /** Refusals undo the operation's writes, and only these. */
  apply(call: PushCall, operation: Operation): SyncOperationResult;
  /** An operation came again after it was applied, and gets its first answer. */
  onRepeated?(userId: string, operation: Operation): void;
}
