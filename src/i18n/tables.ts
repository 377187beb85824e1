import type { LanguageTable } from './translator';

/** Each language is a bundle of its own. */
export const fetchTable: Record<string, () => Promise<{ default: LanguageTable }>> = {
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
