import type { SyncResult, SyncType } from '@/domain/sync/syncTypes';

/** Called before each type is merged, with its position from 1. */
export type SyncProgressListener = (type: SyncType, position: number, total: number) => void;

export async function syncOnStartup(_onProgress?: SyncProgressListener): Promise<SyncResult> {
  return { success: true, serverTime: null, syncedTypes: [], error: null };
}
