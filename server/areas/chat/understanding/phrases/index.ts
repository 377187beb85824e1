import type { ChatLanguage } from '../languageOf';
import type { TaskCommand } from '../taskCommands';
import { de } from './de';
import { en } from './en';
import { es } from './es';
import { fr } from './fr';
import { it } from './it';
import { ja } from './ja';
import { ko } from './ko';
import { vi } from './vi';
import { zh } from './zh';

/**
 * What people say to have something done with their tasks; `what` (or `more`) is the matter, `title` its new name, and
 * `told` a matter that somebody may just talk about. Questions and the narrower phrases come first. Politeness around
 * them is taken off before, and apostrophes are straight.
 */
export type Phrases = [TaskCommand, RegExp][];

export const PHRASES: Record<ChatLanguage, Phrases> = {
  ...{ en, de, ja, zh, 'zh-TW': zh, 'zh-HK': zh, ko, fr, es, it, vi },
};
