import { getDeviceLocale } from '@/platform/deviceInfo';
import { resolveDeviceLocale } from './deviceLocale';
import english from './locales/en';
import { type LanguageTable, Translator } from './translator';

/** The one translator of the app. English is always there; the other languages arrive when they are chosen. */
export const i18n = new Translator(english);

/** Each language is a bundle of its own. */
const loaders: Record<string, () => Promise<{ default: LanguageTable }>> = {
  ja: () => import('./locales/ja'),
  zh: () => import('./locales/zh'),
  'zh-TW': () => import('./locales/zh-TW'),
  'zh-HK': () => import('./locales/zh-HK'),
  de: () => import('./locales/de'),
  fr: () => import('./locales/fr'),
  ko: () => import('./locales/ko'),
  es: () => import('./locales/es'),
  it: () => import('./locales/it'),
  vi: () => import('./locales/vi'),
};

const loading = new Map<string, Promise<void>>();

/** Resolves once the language can be spoken; a code without a table is spoken in English. Fails when its table can't be fetched. */
export function ensureLocaleLoaded(locale: string): Promise<void> {
  const load = Object.hasOwn(loaders, locale) ? loaders[locale] : undefined;
  if (!load || isLocaleLoaded(locale)) return Promise.resolve();
  let arrival = loading.get(locale);
  if (!arrival) {
    arrival = load()
      .then((table) => i18n.addTable(locale, table.default))
      .finally(() => loading.delete(locale));
    loading.set(locale, arrival);
  }
  return arrival;
}

export function isLocaleLoaded(locale: string): boolean {
  return locale in i18n.translations || !Object.hasOwn(loaders, locale);
}

let switches = 0;

/** Speaks another language as soon as its table is there; of several calls the last one counts. */
export async function switchLocale(locale: string): Promise<void> {
  const turn = ++switches;
  if (!isLocaleLoaded(locale)) await ensureLocaleLoaded(locale);
  if (turn === switches) i18n.locale = locale;
}

i18n.locale = resolveDeviceLocale(getDeviceLocale());
