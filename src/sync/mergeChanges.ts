import type { SyncType } from '@/domain/sync/syncTypes';
import type { SyncTypeChanges } from '@/domain/sync/syncWire';

import { loadTaskMerge } from './loadParts';

/** Brings pulled records into the device's copy; `isWhole` when they are all that the service holds. */
// biome-ignore lint/suspicious/noExplicitAny: each type has records of its own.
export type MergeChanges = (updated: any[], deletedIds: any[], isWhole: boolean) => unknown;

const merges = new Map<SyncType, () => Promise<MergeChanges>>([['tasks', loadTaskMerge]]);

/**
 * Says how a type is merged; its module is loaded with the first changes. A type that nobody merges is not pulled,
 * and once somebody does everything that was missed comes. `./merges` has what is more than a store's own action:
 * `mergeWith('fridge', async () => mergeFridgeItems(fridgeStorageService))`.
 */
export function mergeWith(type: SyncType, load: () => Promise<MergeChanges>): void {
  merges.set(type, load);
}

export const canMerge = (type: SyncType): boolean => merges.has(type);

export async function mergeChangesForType(
  type: SyncType,
  updated: SyncTypeChanges['updated'],
  deletedIds: SyncTypeChanges['deletedIds'],
  isWhole: boolean,
): Promise<void> {
  const merge = await merges.get(type)?.();
  if (merge) await merge(updated, deletedIds, isWhole);
  else console.log('[SyncManager] 未知的同步类型:', type);
}
