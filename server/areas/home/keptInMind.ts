import type { ChatLanguage } from '../chat/understanding/languageOf';
import { RITUAL_TEXTS } from './ritualTexts';

/** Below what the assistant writes by itself: what its reader wants of it, if they have said so. */
export const keptInMind = (wish: string | null | undefined, language: ChatLanguage): string =>
  wish ? `\n\n${RITUAL_TEXTS[language].mind}${quoted(wish)}` : '';

export const quoted = (words: string): string => `\n\n> ${words.replace(/\n+/g, '\n> ')}`;
