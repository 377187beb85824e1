/**
 * Provides the Italian text for choosing the app language. Each language is named in its own
 * language and script, so users can find theirs even when the current interface is unreadable to
 * them. Codes such as zh-TW are quoted because a hyphen is not valid in a bare property name.
 */
export default {
  language: {
    select_language: 'Seleziona Lingua',
    system: 'Segui Sistema',
    system_description: 'Usa le impostazioni della lingua del sistema del dispositivo',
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
    settings_description: "Le modifiche alla lingua saranno applicate immediatamente senza riavviare l'app.",
    save_success: 'Impostazione Lingua Salvata',
    save_success_desc: 'La tua preferenza linguistica è stata salvata nel tuo account',
    save_failed: 'Salvataggio Fallito',
    save_failed_desc:
      "Si è verificato un errore durante il salvataggio dell'impostazione della lingua, riprova",
  },
};
