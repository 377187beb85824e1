import type { SyncType } from '@/domain/sync/syncTypes';
import type {
  SyncChangesResponse,
  SyncOperation,
  SyncPushResponse,
  SyncTypeChanges,
} from '@/domain/sync/syncWire';
import { i18n } from '@/i18n';
import { clock } from '@/platform/clock';
import { randomBase36 } from '@/platform/randomId';
import { apiClient } from './http/apiClient';

/** Asks for the next page of a long history. */
interface PageCursors {
  taskCursor?: string | number | null;
  focusCursor?: string | number | null;
}

/** What has changed since a time, in all types unless some are named. */
export async function fetchSyncChanges(
  since: string,
  types: readonly SyncType[] = [],
  { taskCursor, focusCursor }: PageCursors = {},
): Promise<SyncChangesResponse> {
  const params = {
    since,
    taskPaging: '1',
    ...(types.length > 0 && { types: types.join(',') }),
    ...(taskCursor && { taskCursor: String(taskCursor) }),
    ...(focusCursor && { focusCursor: String(focusCursor) }),
  };
  return payload(await apiClient.get('/api/sync/changes', { params }));
}

export async function fetchSyncChangesForType(
  since: string,
  type: SyncType,
): Promise<{ serverTime: string; changes: SyncTypeChanges | null }> {
  const { serverTime, changes } = await fetchSyncChanges(since, [type]);
  return { serverTime, changes: changes[type] ?? null };
}

export async function pushChanges(
  operations: SyncOperation[],
  signal?: AbortSignal,
): Promise<SyncPushResponse> {
  return payload(await apiClient.post('/api/sync/push', { operations }, { signal }));
}

export const generateOperationId = (): string => `op_${clock.now().toString(36)}${randomBase36(6)}`;

function payload<T>({ data }: { data: { success?: boolean; data: T } }): T {
  if (!data.success) throw new Error(i18n.t('errors.api.request_failed'));
  return data.data;
}
