import { syncedSettingsOf } from '@/domain/account/appUser';
import { useAuthStore } from '@/store/account/auth';
import { settingsMoment, useSettingsStore } from '@/store/shell/settings';
import { adoptUser, isAboutUser } from './adoptUser';
import { getSession } from './authClient';

/** Reads the user and their settings anew; resolves to whether the service has answered, and never rejects. */
export async function refreshUser(): Promise<boolean> {
  const asker = useAuthStore.getState().user?.id;
  const askedAt = settingsMoment();
  const { data, error } = await getSession({ query: { disableCookieCache: true } });
  if (error) console.warn('[Auth] User not refreshed:', error.message ?? error.code);
  if (data && isAboutUser(asker, data.user)) {
    useSettingsStore.getState().applyServerUpdate(syncedSettingsOf(data.user), askedAt);
    await adoptUser(data.user);
  }
  return !error;
}
