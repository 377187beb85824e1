/** The languages offered before signing in, under their own names and the short ones of the button. */
export const LANGUAGES = [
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
] as const;

export const LANGUAGE_COLORS = {
  light: { background: '#FFFFFF', text: '#1F2937', tint: '#F97316', chosen: '#FFF7ED' },
  dark: { background: '#1F2937', text: '#F9FAFB', tint: '#F97316', chosen: '#374151' },
};

export type LanguageColors = (typeof LANGUAGE_COLORS)['light'];
