/** The languages that the user can choose from, each in its own words. */
export const LANGUAGES = [
  { id: 'zh', label: '简体中文' },
  { id: 'zh-TW', label: '繁體中文（台灣）' },
  { id: 'zh-HK', label: '繁體中文（香港）' },
  { id: 'en', label: 'English' },
  { id: 'ja', label: '日本語' },
  { id: 'ko', label: '한국어' },
  { id: 'de', label: 'Deutsch' },
  { id: 'fr', label: 'Français' },
  { id: 'es', label: 'Español' },
  { id: 'it', label: 'Italiano' },
  { id: 'vi', label: 'Tiếng Việt' },
] as const;
