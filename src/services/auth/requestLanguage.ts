import { mapDeviceLanguage } from '@/i18n';
import { deviceZoneOrUtc } from '@/platform/deviceLocale';
import { appStorage } from '@/platform/storage';

const KEY = 'user_language';

/** The language in which the service should write to somebody who is not signed in yet. */
export async function getRequestLanguage(): Promise<string> {
  const known = await appStorage.getItem(KEY).catch(() => null);
  return known && known !== 'system' ? known : mapDeviceLanguage();
}

/** Keeps the language of a user, or of a choice made before signing in, for the next request. */
export async function rememberLanguage(language: string | null | undefined): Promise<void> {
  if (!language) return;
  try {
    if ((await appStorage.getItem(KEY)) !== language) await appStorage.setItem(KEY, language);
  } catch (error) {
    console.warn('[Auth] Language not remembered:', error);
  }
}

/** A new account gets its language and time zone from these. */
export async function emailCodeHeaders(): Promise<Record<string, string>> {
  return {
    'x-corvanta-locale': await getRequestLanguage(),
    'x-corvanta-timezone': deviceZoneOrUtc(),
  };
}
