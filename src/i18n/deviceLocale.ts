import { type DeviceLocale, getDeviceLocale } from '@/platform/deviceLocale';

/** The app's locale for a language of the device; one without a table of its own is shown in English. */
export function resolveDeviceLocale(deviceLocale?: DeviceLocale | null): string {
  const language = deviceLocale?.languageCode?.toLowerCase() || 'en';
  return language === 'zh' ? resolveChineseVariant(deviceLocale) : language;
}

export function resolveChineseVariant(deviceLocale?: DeviceLocale | null): 'zh' | 'zh-TW' | 'zh-HK' {
  const script = deviceLocale?.languageScriptCode?.toLowerCase();
  const region = deviceLocale?.regionCode?.toUpperCase();
  if (script === 'hans') return 'zh';
  if (region === 'HK' || region === 'MO') return 'zh-HK';
  if (script === 'hant' || region === 'TW') return 'zh-TW';
  return 'zh';
}

/** The languages the service writes to people in: Japanese, Chinese, else English. */
export function mapDeviceLanguage(): string {
  try {
    const deviceLocale = getDeviceLocale();
    const language = deviceLocale?.languageCode?.toLowerCase();
    if (language === 'ja') return 'ja';
    return language === 'zh' ? resolveChineseVariant(deviceLocale) : 'en';
  } catch {
    return 'en';
  }
}

/** The language chosen in the settings, or the device's as the service knows it. */
export function getPreferredLanguage(preference: string | null | undefined): string {
  return preference && preference !== 'system' ? preference : mapDeviceLanguage();
}
