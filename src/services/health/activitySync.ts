import { appStorage } from '@/platform/storage';

const LAST_SYNC_KEY = 'activity_last_sync_at';

/** When this device last sent the service what its health store had measured; null when it never did. */
export async function getLastActivitySyncAt(): Promise<string | null> {
  try {
    return (await appStorage.getItem(LAST_SYNC_KEY)) || null;
  } catch {
    return null;
  }
}
