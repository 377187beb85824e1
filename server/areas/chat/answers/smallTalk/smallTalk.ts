import type { Topic } from '../../understanding/topics';

/** A topic without texts of its own gets those for listening. */
export type SmallTalk = Partial<Record<Topic, string[]>> & {
  /** Between two things that somebody can't choose from. */
  choice?: string[];
  crisis: string[];
  /** How somebody answers whether they are safe. */
  safe: string[];
  unsafe: string[];
  /** After too much medicine. */
  overdose: string[];
  /** Who can't go on is told where to find help. */
  atLimit: string[];
  picture: string[];
  /** What to make of food that is at home. */
  fromFood: string;
  greeting: string[];
  abilities: string[];
  listening: string[];
  /** In the middle of organising, where silence would sound as if it was done. */
  unheard: string[];
  /** What somebody may ask next, in words that the assistant understands. */
  buttons: string[];
};

/** How the assistant reacts to the user's message. */
export const REACTIONS: Partial<Record<Topic, string>> = {
  proud: '🎉',
  goodNews: '🎉',
  love: '❤️',
  joke: '😄',
  laugh: '😄',
};
