import { Image } from 'expo-image';
import type { MessageImage } from '@/domain/chat/chatMessage';
import type { ImageUploader } from '@/domain/chat/composerAttachment';
import { onSignOutWipe } from '@/services/auth/signOutWipe';
import { useComposerAttachmentStore } from '@/store/chat/composerAttachments';

const MAX_CONCURRENT_IMAGE_UPLOADS = 3;
/** The bar is full only when the service has answered. */
const SENT_SHARE = 0.9;

const uploads = new Map<string, AbortController>();

/** Uploads a picture while its user writes on, and shows in its attachment how far that is. It never fails. */
export async function startComposerImageUpload(
  id: string,
  localUri: string,
  uploader: ImageUploader,
): Promise<void> {
  cancelComposerImageUpload(id);
  const upload = new AbortController();
  const { signal } = upload;
  uploads.set(id, upload);
  /** What comes of it after its end, or after a new start, is old news. */
  const isCurrent = () => uploads.get(id) === upload;
  const { update } = useComposerAttachmentStore.getState();
  const onProgress = (share: number) => {
    if (isCurrent()) update(id, { progress: Math.min(share, 1) * SENT_SHARE });
  };
  update(id, { status: 'uploading', progress: undefined });
  await takeSlot();
  try {
    if (!isCurrent()) return;
    const [image] = await uploader([localUri], undefined, { signal, onProgress });
    if (!isCurrent()) return;
    if (!image) throw new Error('Image upload returned no images');
    keepAtHand(image);
    update(id, { status: 'done', progress: 1, image });
  } catch (error) {
    if (!isCurrent()) return;
    console.warn('[composerImageUpload] upload failed:', error);
    update(id, { status: 'failed', progress: undefined });
  } finally {
    freeSlot();
    if (isCurrent()) uploads.delete(id);
  }
}

export function cancelComposerImageUpload(id: string): void {
  uploads.get(id)?.abort();
  uploads.delete(id);
}

onSignOutWipe(() => {
  for (const id of [...uploads.keys()]) cancelComposerImageUpload(id);
});

let running = 0;
const waiting: (() => void)[] = [];

function takeSlot(): Promise<void> | undefined {
  if (running < MAX_CONCURRENT_IMAGE_UPLOADS) {
    running += 1;
    return undefined;
  }
  return new Promise((resolve) => waiting.push(resolve));
}

/** The slot goes straight to whoever has waited longest. */
function freeSlot(): void {
  const next = waiting.shift();
  if (next) next();
  else running -= 1;
}

/** The sent message then shows the picture at once. */
function keepAtHand({ thumbnailUrl, url }: MessageImage): void {
  Image.prefetch(thumbnailUrl ?? url, 'memory-disk').catch(() => undefined);
}
