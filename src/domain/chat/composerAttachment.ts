import type { MessageImage } from './chatMessage';

/** A picture in the composer, which is uploaded while the user writes. */
export interface ComposerAttachment {
  id: string;
  localUri: string;
  status: 'uploading' | 'failed' | 'done';
  /** From 0 to 1; absent until the upload reports any. */
  progress?: number;
  /** Set once it is uploaded. */
  image?: MessageImage;
  /** The one retry of its own is spent. */
  autoRetried?: boolean;
}

/** At most so many pictures go with one message. */
export const MAX_COMPOSER_IMAGES = 9;

/**
 * Uploads pictures of the device into a conversation, by default the one on screen, and answers them in the same order.
 * It fails by an error or by an empty list.
 */
export type ImageUploader = (
  uris: string[],
  conversationId?: string,
  options?: { signal?: AbortSignal; onProgress?: (share: number) => void },
) => Promise<MessageImage[]>;
