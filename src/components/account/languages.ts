import { LANGUAGES } from '@/i18n/languages';

export const LOGIN_LANGUAGES = LANGUAGES.filter(({ code }) => code);

export const LANGUAGE_COLORS = {
  light: { background: '#FFFFFF', text: '#1F2937', tint: '#F97316', chosen: '#FFF7ED' },
  dark: { background: '#1F2937', text: '#F9FAFB', tint: '#F97316', chosen: '#374151' },
};

export type LanguageColors = (typeof LANGUAGE_COLORS)['light'];
