import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { getLocales } from 'expo-localization';

export interface DeviceLocale {
  languageCode: string | null;
  languageScriptCode?: string | null;
  regionCode?: string | null;
}

export interface DeviceInfo {
  brand: string;
  model: string;
  osVersion: string;
  apiLevel: number | null;
  appVersion: string | null;
  buildNumber: string | null;
}

export function getDeviceInfo(): DeviceInfo {
  return {
    brand: Device.brand ?? 'unknown',
    model: Device.modelName ?? 'unknown',
    osVersion: Device.osVersion ?? 'unknown',
    apiLevel: Device.platformApiLevel ?? null,
    appVersion: Application.nativeApplicationVersion,
    buildNumber: Application.nativeBuildVersion,
  };
}

/** The first of the device's preferred locales. */
export function getDeviceLocale(): DeviceLocale | undefined {
  return getLocales()[0];
}

/** The device's IANA time zone, "UTC" when it reports none. */
export function deviceZoneOrUtc(): string {
  return Intl.DateTimeFormat().resolvedOptions().timeZone || 'UTC';
}
