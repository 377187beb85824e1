import type { ChatLanguage } from '../../chat/understanding/languageOf';
import type { TaskKind } from './kindOf';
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

/** What the assistant says when it breaks a task down. */
export interface StepTexts {
  /** In their order. The first takes five minutes at most. */
  steps: Record<TaskKind, [string, string, string, string, string]>;
  /** After the first step, for somebody who can't get started. */
  start: [string, string];
  tips: string[];
  /** With `{title}` and `{count}`. */
  done: string;
  /** In place of new steps. */
  hasSteps: string;
}

export const STEP_TEXTS: Record<ChatLanguage, StepTexts> = {
  ...{ en, de, fr, es, it, vi, ja, ko, zh },
  'zh-TW': zhTW,
  'zh-HK': zhTW,
};
