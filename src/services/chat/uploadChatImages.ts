/*
 * Uploads pictures as one multipart form and answers with the images that the service lists. Both
 * exported functions come from `uploaderTo` and differ only in their path. Pictures are converted
 * first, then appended in order, then posted together.
 */
import type { MessageImage } from '@/domain/chat/chatMessage';
import type { ImageUploader } from '@/domain/chat/composerAttachment';
import { isTempConversationId } from '@/domain/chat/conversation';
import { clock } from '@/platform/clock';
import { appendFile } from '@/platform/localFile';
import { saveAsJpeg } from '@/platform/photos';
import { apiClient } from '@/services/http/apiClient';
import { resolveConversationAlias } from '@/store/chat/conversationIds';

/** Sends pictures for a conversation to the service; a refusal answers an empty list. */
const uploaderTo =
  (path: string): ImageUploader =>
  async (uris, conversationId, { signal, onProgress } = {}) => {
    if (uris.length === 0) return [];
    const form = new FormData();
    const id = resolveConversationAlias(conversationId);
    // A temporary id is left out of the form, after a known alias has been resolved.
    if (id && !isTempConversationId(id)) form.append('conversationId', id);
    // Conversions run side by side, yet `Promise.all` keeps the order of `uris`.
    const files = await Promise.all(uris.map(asJpeg));
    for (const [index, uri] of files.entries()) {
      // The index keeps names apart when several files get the same millisecond.
      const name = `image-${clock.now()}-${index}.jpg`;
      await appendFile(form, 'images', { uri, name, type: 'image/jpeg' });
    }
    // Cancelling during the conversion ends here, before any request is made.
    if (signal?.aborted) return [];
    const { data } = await apiClient.post<{ success?: boolean; images?: MessageImage[] }>(path, form, {
      headers: { 'Content-Type': 'multipart/form-data' },
      signal,
      onUploadProgress({ progress, loaded, total }) {
        // 50 of 200 bytes gives 0.25; with no known total, nothing is reported.
        const share = progress ?? (total && loaded / total);
        if (share !== undefined) onProgress?.(share);
      },
    });
    return (data.success && data.images) || [];
  };

export const uploadChatImages = uploaderTo('/api/ai/chat/upload-images');
/** For conversations between people. */
export const uploadDirectImages = uploaderTo('/api/dm/upload-images');

/** The service takes no other kind, and most pictures become smaller. */
async function asJpeg(uri: string): Promise<string> {
  try {
    return (await saveAsJpeg(uri, { quality: 0.8 })).uri;
  } catch (error) {
    console.warn('[ChatContainer] Failed to transcode image to JPEG, uploading original:', error);
    return uri;
  }
}
