import { config } from '@/platform/config';

/** The picture of a day without one of its own: always the same for the same day. */
export function getFallbackCover(key: string): string {
  return `${config.picturesUrl}/journal-covers/chat-${(hashString(key) % 3) + 1}.png`;
}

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
