import type { LanguageTable } from './translator';

/** Each language is a bundle of its own. */
export const fetchTable: Record<string, () => Promise<{ default: LanguageTable }>> = {
  ja: () => import('./locales/ja'),
  zh: () => import('./locales/zh'),
  'zh-TW': () => import('./locales/zh-TW'),
  // Both from here: a table that two bundles import would be loaded with the app's start.
  'zh-HK': async () => {
    const [hongKong, taiwan] = await Promise.all([import('./locales/zh-HK'), import('./locales/zh-TW')]);
    return { default: hongKong.default(taiwan.default) };
  },
  de: () => import('./locales/de'),
  fr: () => import('./locales/fr'),
  ko: () => import('./locales/ko'),
  es: () => import('./locales/es'),
  it: () => import('./locales/it'),
  vi: () => import('./locales/vi'),
};
