import type { ChatLanguage } from '../../understanding/languageOf';
import type { en } from './en';

/** Every language has what English has, but for the texts that not all need. */
export type SmallTalk = typeof en & Partial<Record<'weather' | 'now', string[]>>;

/** What people talk about, or how they feel. */
export type Topic = keyof SmallTalk;

/** How the assistant reacts to the user's message. */
export const REACTIONS: Partial<Record<Topic, string>> = {
  proud: '🎉',
  goodNews: '🎉',
  theirJoy: '🎉',
  love: '❤️',
  joke: '😄',
  laugh: '😄',
};

/** What stands between the assistant's name and what it is; a comma in most languages. */
export const AFTER_NAME: Partial<Record<ChatLanguage, string>> = {
  ja: 'です。',
  zh: '，',
  'zh-TW': '，',
  'zh-HK': '，',
};
