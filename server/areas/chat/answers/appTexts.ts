import type { Translate } from '../../../../src/i18n';
import de from '../../../../src/i18n/locales/de';
import en from '../../../../src/i18n/locales/en';
import es from '../../../../src/i18n/locales/es';
import fr from '../../../../src/i18n/locales/fr';
import it from '../../../../src/i18n/locales/it';
import ja from '../../../../src/i18n/locales/ja';
import ko from '../../../../src/i18n/locales/ko';
import vi from '../../../../src/i18n/locales/vi';
import zh from '../../../../src/i18n/locales/zh';
import hongKong from '../../../../src/i18n/locales/zh-HK';
import zhTW from '../../../../src/i18n/locales/zh-TW';
import { Translator } from '../../../../src/i18n/translator';
import type { ChatLanguage } from '../understanding/languageOf';

const translator = new Translator(en);
for (const [language, table] of Object.entries({
  de,
  es,
  fr,
  it,
  ja,
  ko,
  vi,
  zh,
  'zh-HK': hongKong(zhTW),
  'zh-TW': zhTW,
}))
  translator.addTable(language as ChatLanguage, table);

/** The app's own words, for what the assistant says as a screen would. */
export const appTexts = (language: ChatLanguage): Translate => translator.translateIn(language);
