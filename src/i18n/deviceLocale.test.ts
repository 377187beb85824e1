/*
 * Pins down how a device's language, script and region become two answers: the locale the app
 * speaks and the narrower set used for mail. Chinese takes the most rows, since an explicit script
 * can outweigh the region: `Hans` with `HK` gives `zh`.
 */
import * as platform from '@/platform/deviceLocale';
import { getPreferredLanguage, mapDeviceLanguage, resolveDeviceLocale } from './deviceLocale';

type Locale = [languageCode: string | null, script?: string, region?: string];

const device = ([languageCode, languageScriptCode, regionCode]: Locale) => ({
  languageCode,
  languageScriptCode,
  regionCode,
});

// The language the app speaks on such a device, and the one the service writes to its owner in.
test.each<[Locale, string, string]>([
  [['de', undefined, 'DE'], 'de', 'en'],
  [['JA'], 'ja', 'ja'],
  [['pt', undefined, 'BR'], 'pt', 'en'],
  [[null], 'en', 'en'],
  [['zh', 'Hans', 'HK'], 'zh', 'zh'],
  [['zh', undefined, 'MO'], 'zh-HK', 'zh-HK'],
  [['zh', 'Hant', 'SG'], 'zh-TW', 'zh-TW'],
  [['zh', undefined, 'tw'], 'zh-TW', 'zh-TW'],
  [['zh', undefined, 'SG'], 'zh', 'zh'],
])('a device set to %j speaks %s and gets mail in %s', (locale, spoken, written) => {
  // `mapDeviceLanguage` asks the platform itself, while `resolveDeviceLocale` is handed the
  // device, so both get the same one.
  jest.spyOn(platform, 'getDeviceLocale').mockReturnValue(device(locale));
  expect(resolveDeviceLocale(device(locale))).toBe(spoken);
  expect(mapDeviceLanguage()).toBe(written);
});

test('a language chosen in the settings comes before the device', () => {
  jest.spyOn(platform, 'getDeviceLocale').mockReturnValue(device(['ja']));
  // `system` and an empty preference both fall through to the device.
  expect(['fr', 'system', ''].map(getPreferredLanguage)).toEqual(['fr', 'ja', 'ja']);
});

test('a device that does not tell its languages counts as English', () => {
  jest.spyOn(platform, 'getDeviceLocale').mockImplementation(() => {
    throw new Error('no locales');
  });
  expect(mapDeviceLanguage()).toBe('en');
  // No device at all takes the same default as a null language code.
  expect(resolveDeviceLocale(undefined)).toBe('en');
});
