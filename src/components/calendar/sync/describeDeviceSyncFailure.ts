import type { Translate } from '@/i18n';
import type { DeviceCalendarSyncOutcome } from '@/sync/calendar/deviceCalendarSync';

/** What a run says to the user when it has failed; null when it hasn't. */
export function describeDeviceSyncFailure(
  { status, error, failedItems }: DeviceCalendarSyncOutcome,
  t: Translate,
): string | null {
  if (status !== 'failed') return null;
  if (!error) return t('calendar_sync.sync_failed_items', { count: failedItems });
  if (error.kind === 'unknown') return error.message;
  return t(TEXTS[error.kind]);
}

const TEXTS = {
  permission: 'errors.calendar_permission_denied_message',
  tasks_unavailable: 'errors.network_request_failed',
} as const;
