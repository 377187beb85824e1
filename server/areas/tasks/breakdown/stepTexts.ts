import type { ChatLanguage } from '../../chat/understanding/languageOf';
import type { StepTexts } from './stepTextTypes';
import { de } from './texts/de';
import { en } from './texts/en';
import { es } from './texts/es';
import { fr } from './texts/fr';
import { it } from './texts/it';
import { ja } from './texts/ja';
import { ko } from './texts/ko';
import { vi } from './texts/vi';
import { zh } from './texts/zh';
import { zhTW } from './texts/zhTW';

export const STEP_TEXTS: Record<ChatLanguage, StepTexts> = {
  ...{ en, de, fr, es, it, vi, ja, ko, zh },
  'zh-TW': zhTW,
  'zh-HK': zhTW,
};
