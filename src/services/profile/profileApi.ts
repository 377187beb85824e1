import type { ProfileShortcutsLayout } from '@/domain/profile/shortcuts';
import { apiClient } from '@/services/http/apiClient';
import { demandPayload, payloadOf } from '@/services/http/payloadOf';

export interface ProfileStats {
  /** In days. */
  currentStreak: number;
  /** In seconds. */
  totalFocusTime: number;
  completedSessions: number;
  completedTasks: number;
}

export const getProfileStats = (): Promise<ProfileStats> =>
  demandPayload('errors.api.fetch_failed', apiClient.get('/api/profile/stats'));

/** Null until the user has arranged them. */
export const getProfileShortcuts = (): Promise<ProfileShortcutsLayout | null> =>
  payloadOf('errors.api.fetch_failed', apiClient.get('/api/profile/shortcuts'));

export async function saveProfileShortcuts(layout: ProfileShortcutsLayout): Promise<void> {
  await payloadOf('errors.api.save_failed', apiClient.put('/api/profile/shortcuts', layout));
}
