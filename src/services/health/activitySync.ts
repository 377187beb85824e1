import type { ActivitySyncPayload } from '@/domain/health/activityUpload';
import { clock } from '@/platform/clock';
import { appStorage } from '@/platform/storage';
import { apiClient } from '@/services/http/apiClient';
import { payloadOf } from '@/services/http/payloadOf';

const LAST_SYNC_KEY = 'activity_last_sync_at';
const UPLOAD_TIMEOUT_MS = 180_000;

/** When this device last sent the service what its health store had measured; null when it never did. */
export async function getLastActivitySyncAt(): Promise<string | null> {
  try {
    return (await appStorage.getItem(LAST_SYNC_KEY)) || null;
  } catch {
    return null;
  }
}

export const noteActivitySync = (): Promise<void> =>
  appStorage.setItem(LAST_SYNC_KEY, new Date(clock.now()).toISOString());

export const syncActivityData = (payload: ActivitySyncPayload): Promise<unknown> =>
  payloadOf(
    'errors.api.update_failed',
    apiClient.post('/api/health/activity/sync', payload, { timeout: UPLOAD_TIMEOUT_MS }),
  );
