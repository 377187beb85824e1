/** The release notes, a part of the app for each language. Hong Kong's are made from Taiwan's. */
const CHANGELOG_CONTENT: Record<string, () => Promise<string>> = {
  zh: async () => (await import('./zh')).CHANGELOG_ZH,
  en: async () => (await import('./en')).CHANGELOG_EN,
  ja: async () => (await import('./ja')).CHANGELOG_JA,
  'zh-TW': async () => (await import('./zh-TW')).CHANGELOG_ZH_TW,
  'zh-HK': async () => {
    const { convertDeepToHongKong } = await import('../convertDeepToHongKong');
    return convertDeepToHongKong((await import('./zh-TW')).CHANGELOG_ZH_TW);
  },
  de: async () => (await import('./de')).CHANGELOG_DE,
  fr: async () => (await import('./fr')).CHANGELOG_FR,
  ko: async () => (await import('./ko')).CHANGELOG_KO,
  es: async () => (await import('./es')).CHANGELOG_ES,
  it: async () => (await import('./it')).CHANGELOG_IT,
};

/** What each version brought, the newest first; in English where a language has no notes. */
export const getChangelogContent = (locale: string): Promise<string> =>
  (CHANGELOG_CONTENT[locale] ?? CHANGELOG_CONTENT.en)?.() ?? Promise.resolve('');
