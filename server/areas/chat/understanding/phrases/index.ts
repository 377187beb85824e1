import type { ChatLanguage } from '../languageOf';
import { de } from './de';
import { en } from './en';
import { es } from './es';
import { fr } from './fr';
import { it } from './it';
import { ja } from './ja';
import { ko } from './ko';
import type { Phrases } from './taskPhrases';
import { vi } from './vi';
import { zh } from './zh';

export const PHRASES: Record<ChatLanguage, Phrases> = {
  ...{ en, de, ja, zh, 'zh-TW': zh, 'zh-HK': zh, ko, fr, es, it, vi },
};
