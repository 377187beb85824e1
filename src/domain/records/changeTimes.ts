import { clock } from '@/platform/clock';

/** Times of a record that devices and the service both change, as ISO texts. */
export interface Stamped {
  /** The last change made on a device. */
  clientUpdatedAt?: string | null;
  updatedAt?: string | null;
  createdAt?: string | null;
  /** When the service last stored the record; absent on one that it has never confirmed. */
  serverUpdatedAt?: string | null;
}

/** When the record was last changed on a device. */
export function getClientTimestamp(record: Stamped | null | undefined): number {
  return timeOf(record?.clientUpdatedAt || record?.updatedAt || record?.createdAt);
}

/** When the service last stored the record; 0 for one that it has never confirmed. */
export function getServerTimestamp(record: Stamped | null | undefined): number {
  return timeOf(record?.serverUpdatedAt);
}

/**
 * The time of a change made now. The last change counts, so one to a record that was changed under a fast clock
 * must not seem older than what it changes.
 */
export function changeTimeAfter(record: Stamped | null | undefined): string {
  return new Date(Math.max(clock.now(), getClientTimestamp(record) + 1)).toISOString();
}

const timeOf = (text: string | null | undefined): number => (text && Date.parse(text)) || 0;
