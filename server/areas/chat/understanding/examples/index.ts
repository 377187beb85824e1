import type { ChatLanguage } from '../languageOf';
import { de } from './de';
import { en } from './en';
import { es } from './es';
import { fr } from './fr';
import { it } from './it';
import { ja } from './ja';
import { ko } from './ko';
import type { Examples } from './meanings';
import { vi } from './vi';
import { zh } from './zh';
import { CANTONESE } from './zhHK';
import { zhTW } from './zhTW';

export const EXAMPLES: Record<ChatLanguage, Partial<Examples>[]> = {
  en: [en],
  de: [de],
  fr: [fr],
  es: [es],
  it: [it],
  vi: [vi],
  ja: [ja],
  ko: [ko],
  zh: [zh],
  'zh-TW': [zhTW],
  'zh-HK': [zhTW, CANTONESE],
};
