import type { ChatLanguage } from '../languageOf';
import { SAID_BY_ALL } from './all';
import { de } from './de';
import { en } from './en';
import { es } from './es';
import { fr } from './fr';
import { it } from './it';
import { ja } from './ja';
import { ko } from './ko';
import type { Rewrite } from './rewrite';
import { vi } from './vi';
import { zh } from './zh';

const OWN: Record<ChatLanguage, Rewrite[]> = { en, de, fr, es, it, vi, ja, ko, zh, 'zh-TW': zh, 'zh-HK': zh };

/** What is said in other words, or hardly with all its letters, in the order in which it is put plainly. */
export const rewritesIn = (language: ChatLanguage): Rewrite[] => [...OWN[language], ...SAID_BY_ALL];
