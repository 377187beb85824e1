interface Language {
  id: string;
  name: string;
  /** The short name on the sign-in screen, which offers only languages that have one. */
  code?: string;
}

/** The languages that the user can choose from, each in its own words. */
export const LANGUAGES: readonly Language[] = [
  { id: 'zh', name: '简体中文', code: '简' },
  { id: 'zh-TW', name: '繁體中文（台灣）', code: '繁' },
  { id: 'zh-HK', name: '繁體中文（香港）', code: '港' },
  { id: 'en', name: 'English', code: 'EN' },
  { id: 'ja', name: '日本語', code: 'JP' },
  { id: 'ko', name: '한국어', code: 'KO' },
  { id: 'de', name: 'Deutsch', code: 'DE' },
  { id: 'fr', name: 'Français', code: 'FR' },
  { id: 'es', name: 'Español', code: 'ES' },
  { id: 'it', name: 'Italiano', code: 'IT' },
  { id: 'vi', name: 'Tiếng Việt' },
];
