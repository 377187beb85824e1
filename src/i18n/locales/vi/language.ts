/**
 * Labels the language picker in Vietnamese and reports the result of saving the choice. Each
 * language is written in its own script and name, so that speakers can find theirs whatever the
 * current interface language; these entries should stay untranslated. Keys are language codes, and
 * the two with a hyphen need quotes to be valid property names. `system` is the extra choice that
 * follows the device setting.
 */
export default {
  language: {
    select_language: 'Chọn Ngôn Ngữ',
    system: 'Theo Hệ Thống',
    system_description: 'Sử dụng cài đặt ngôn ngữ hệ thống của thiết bị',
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
    settings_description:
      'Thay đổi ngôn ngữ sẽ có hiệu lực ngay lập tức mà không cần khởi động lại ứng dụng.',
    save_success: 'Đã Lưu Cài Đặt Ngôn Ngữ',
    save_success_desc: 'Tùy chọn ngôn ngữ của bạn đã được lưu vào tài khoản',
    save_failed: 'Lưu Thất Bại',
    save_failed_desc: 'Đã xảy ra lỗi khi lưu cài đặt ngôn ngữ, vui lòng thử lại',
  },
};
