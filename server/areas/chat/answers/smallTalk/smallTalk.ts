import type { en } from './en';

/** Every language has what English has, but for the texts that not all need. */
export type SmallTalk = typeof en & Partial<Record<'weather' | 'now', string[]>>;

/** What people talk about, or how they feel. */
export type Topic = Exclude<keyof SmallTalk, 'fromFood'>;

/** How the assistant reacts to the user's message. */
export const REACTIONS: Partial<Record<Topic, string>> = {
  proud: '🎉',
  goodNews: '🎉',
  love: '❤️',
  joke: '😄',
  laugh: '😄',
};
