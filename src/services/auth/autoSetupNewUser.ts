import type { SessionUser } from '@/domain/account/appUser';
import { mapDeviceLanguage } from '@/i18n';
import { deviceZoneOrUtc } from '@/platform/deviceLocale';
import { appStorage } from '@/platform/storage';
import { updateUserProfile } from '@/services/userService';
import { useAuthStore } from '@/store/account/auth';

/** Stays on the device whoever signs in. */
const TIMEZONE_SET = 'timezone_manually_updated';

/** Gives a new account the time zone and language that it came without; never rejects. */
export async function autoSetupNewUser(session: SessionUser, language?: string): Promise<void> {
  const missing = {
    ...(!session.timezone && { timezone: deviceZoneOrUtc() }),
    ...(!session.preferredLanguage && { preferredLanguage: language || mapDeviceLanguage() }),
  };
  if (Object.keys(missing).length === 0) return;
  try {
    await updateUserProfile(missing);
    const { user, setUser } = useAuthStore.getState();
    if (user?.id === session.id) setUser({ ...user, ...missing });
    if (missing.timezone) await markTimezoneAsUpdated();
  } catch (error) {
    console.warn('[Auth] New account not set up:', error instanceof Error ? error.message : error);
  }
}

/** Whether this device has ever set the user's time zone, after which nobody is reminded of another one. */
export async function hasTimezoneBeenManuallyUpdated(): Promise<boolean> {
  return (await appStorage.getItem(TIMEZONE_SET).catch(() => null)) === 'true';
}

export async function markTimezoneAsUpdated(): Promise<void> {
  await appStorage
    .setItem(TIMEZONE_SET, 'true')
    .catch((error: unknown) => console.warn('[Auth] Time zone mark not stored:', error));
}
