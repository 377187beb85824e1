/**
 * Names the selectable languages, each in its own language so that speakers recognise it whatever
 * the current setting; keys with a hyphen need quotes.
 */
export default {
  language: {
    select_language: 'Sprache auswählen',
    system: 'System folgen',
    zh: '简体中文',
    'zh-TW': '繁體中文（台灣）',
    'zh-HK': '繁體中文（香港）',
    en: 'English',
    ja: '日本語',
    ko: '한국어',
    de: 'Deutsch',
    fr: 'Français',
    es: 'Español',
    it: 'Italiano',
    vi: 'Tiếng Việt',
    save_success: 'Spracheinstellungen gespeichert',
  },
};
