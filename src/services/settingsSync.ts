import type { AppSettings } from '@/domain/settings/appSettings';
import { useAuthStore } from '@/store/account/auth';
import { updateFocusSettings } from './focus/focusSettings';
import { updateDayStartPreference, updateUserProfile } from './userService';

const PROFILE_FIELDS = ['preferredLanguage', 'timezone', 'launchTab', 'ttsVoice'] as const;
const FOCUS_FIELDS = ['autoStartBreaks', 'autoStartFocus', 'soundEnabled', 'vibrationEnabled'] as const;

/** Sends the changed settings that follow the user to the service; those of this device stay here. */
export async function syncSettingsToServer(changes: Partial<AppSettings>): Promise<'synced' | 'skipped'> {
  const { user, isLoggingOut } = useAuthStore.getState();
  if (!user || isLoggingOut) return 'skipped';

  const profile = pick(changes, PROFILE_FIELDS);
  const focus = pick(changes, FOCUS_FIELDS);
  const requests: Promise<unknown>[] = [];
  if (changes.dayStartMinute !== undefined) requests.push(updateDayStartPreference(changes.dayStartMinute));
  if (Object.keys(profile).length > 0) requests.push(updateUserProfile(profile));
  if (Object.keys(focus).length > 0) requests.push(updateFocusSettings(focus));
  await Promise.all(requests);
  return 'synced';
}

function pick<K extends keyof AppSettings>(changes: Partial<AppSettings>, names: readonly K[]) {
  return Object.fromEntries(
    names.filter((name) => changes[name] !== undefined).map((name) => [name, changes[name]]),
  ) as Partial<Pick<AppSettings, K>>;
}
