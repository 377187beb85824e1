import type { ChatLanguage } from '../../understanding/languageOf';
import { de } from './de';
import { en } from './en';
import { es } from './es';
import { fr } from './fr';
import { it } from './it';
import { ja } from './ja';
import { ko } from './ko';
import type { SmallTalk } from './smallTalk';
import { vi } from './vi';
import { zh } from './zh';
import { zhHK } from './zhHK';
import { zhTW } from './zhTW';

export const SMALL_TALK: Record<ChatLanguage, SmallTalk> = {
  en,
  de,
  ja,
  zh,
  'zh-TW': zhTW,
  'zh-HK': zhHK,
  ko,
  fr,
  es,
  it,
  vi,
};
