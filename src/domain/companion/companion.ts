/** How the service stands with the look that it makes of a photo. */
export interface CompanionStatus {
  status: 'none' | 'generating' | 'ready' | 'failed' | 'disabled';
  avatarUrl: string | null;
  name: string | null;
  personality: string | null;
  generationsRemaining: number;
  generationsPerMonth: number;
}

export interface CompanionSticker {
  emotion: CompanionEmotion;
  url: string;
}

export interface CompanionStickerPack {
  /** "none" before the first one. */
  status: 'none' | 'generating' | 'ready' | 'failed';
  /** Those that are drawn already. */
  stickers?: CompanionSticker[];
  totalEmotions?: number;
  generationsRemaining: number;
}

/** In the order in which they are shown. */
export const COMPANION_EMOTIONS = [
  'celebrate',
  'cheer',
  'tired',
  'focused',
  'sleeping',
  'hug',
  'thumbsup',
  'surprised',
  'aggrieved',
  'angry',
  'eating',
  'exercising',
] as const;

export type CompanionEmotion = (typeof COMPANION_EMOTIONS)[number];

export const DEFAULT_COMPANION_NAME = 'Corvanta AI';
export const COMPANION_NAME_MAX_LENGTH = 30;
export const PERSONALITY_MAX_LENGTH = 1000;
export const COMPANION_POLL_INTERVAL_MS = 5000;
/** Of a photo. */
export const COMPANION_PHOTO_MAX_BYTES = 5 * 1024 * 1024;
