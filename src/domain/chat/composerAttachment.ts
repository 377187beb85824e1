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
