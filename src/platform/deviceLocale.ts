import { getLocales } from 'expo-localization';

export interface DeviceLocale {
  languageCode: string | null;
  languageScriptCode?: string | null;
  regionCode?: string | null;
}

/** The first of the device's preferred locales. */
export function getDeviceLocale(): DeviceLocale | undefined {
  return getLocales()[0];
}

/** The device's IANA time zone, "UTC" when it reports none. */
export function deviceZoneOrUtc(): string {
  return Intl.DateTimeFormat().resolvedOptions().timeZone || 'UTC';
}
