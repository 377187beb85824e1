import { config } from '@/platform/config';
import { JOURNAL_COVERS } from './coverNames';

/** The picture of a day without one of its own: always the same for the same day. */
export const getFallbackCover = (key: string): string => coverAddress(`chat-${(hashString(key) % 3) + 1}`);

/** The picture of a week, named by its Monday. */
export const getWeeklyCover = (weekStart: string): string => chosenCover(`weekly-${weekStart}`);

/** In place of the day's or week's picture that could not be loaded. */
export const getSpareCover = (key: string): string => chosenCover(`fallback-${key}`);

/** The picture of a day in the journal. */
export const extractCoverUrl = (markdown: string, day: string): string =>
  extractFirstMarkdownImage(markdown) ?? chosenCover(day);

const chosenCover = (text: string) =>
  coverAddress(JOURNAL_COVERS[hashString(text) % JOURNAL_COVERS.length] as string);

const coverAddress = (name: string) => `${config.picturesUrl}/journal-covers/${name}.png`;

/** A whole number from 0 to 2^31. */
export function hashString(text: string): number {
  let hash = 0;
  for (let index = 0; index < text.length; index++) hash = (hash * 31 + text.charCodeAt(index)) | 0;
  return Math.abs(hash);
}

/** The address of a text's first picture, if that is a whole one. */
export function extractFirstMarkdownImage(text: string): string | undefined {
  return /!\[[^\]]*\]\((https?:\/\/[^\s)]+)\)/.exec(text)?.[1];
}
