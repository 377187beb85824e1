import type { ChatLanguage } from '../../understanding/languageOf';
import type { Topic } from '../../understanding/topicOf';
import { de } from './de';
import { en } from './en';
import { es } from './es';
import { fr } from './fr';
import { it } from './it';
import { ja } from './ja';
import { ko } from './ko';
import { vi } from './vi';
import { zh } from './zh';
import { zhHK } from './zhHK';
import { zhTW } from './zhTW';

/** A topic without texts of its own gets those for listening. */
export type SmallTalk = Partial<Record<Topic, string[]>> & {
  /** Between two things that somebody can't choose from. */
  choice?: string[];
  crisis: string[];
  /** How somebody answers whether they are safe. */
  safe: string[];
  unsafe: string[];
  picture: string[];
  greeting: string[];
  abilities: string[];
  listening: string[];
  /** What somebody may ask next, in words that the assistant understands. */
  buttons: string[];
};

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
