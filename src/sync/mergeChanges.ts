import type { SyncType } from '@/domain/sync/syncTypes';
import type { SyncTypeChanges } from '@/domain/sync/syncWire';

/** Brings pulled records into the device's copy; `isWhole` when they are all that the service holds. */
// biome-ignore lint/suspicious/noExplicitAny: each type has records of its own.
export type MergeChanges = (updated: any[], deletedIds: any[], isWhole: boolean) => unknown;

type MergeTable = Record<SyncType, () => Promise<MergeChanges>>;

let table: Partial<MergeTable> = {};

/** Names what merges each kind; the pull itself must not know the features. */
export function mergePulledWith(merges: MergeTable): void {
  table = merges;
}

export const canMerge = (type: SyncType): boolean => !!table[type];

export async function mergeChangesForType(
  type: SyncType,
  updated: SyncTypeChanges['updated'],
  deletedIds: SyncTypeChanges['deletedIds'],
  isWhole: boolean,
): Promise<void> {
  const merge = await table[type]?.();
  if (merge) await merge(updated, deletedIds, isWhole);
  else console.log('[SyncManager] 未知的同步类型:', type);
}
