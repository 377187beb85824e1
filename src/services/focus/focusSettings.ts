import type { SyncedAppSettings } from '@/domain/settings/appSettings';
import { i18n } from '@/i18n';
import { apiClient } from '@/services/http/apiClient';

export type FocusSettings = Pick<
  SyncedAppSettings,
  'autoStartBreaks' | 'autoStartFocus' | 'soundEnabled' | 'vibrationEnabled'
>;

/** Stores the given switches of the focus timer with the service. */
export async function updateFocusSettings(changes: Partial<FocusSettings>): Promise<FocusSettings> {
  const { data: reply } = await apiClient.put('/api/focus/settings', changes);
  if (!reply?.success || !reply.data) throw new Error(reply?.error || i18n.t('errors.api.update_failed'));
  return reply.data;
}
