import { newChatId } from '@/domain/chat/chatIds';
import type { ChatMessageRecord, MessageImage } from '@/domain/chat/chatMessage';
import type { CaptureChatConfig, CapturedPhoto } from '@/domain/health/captures';
import { i18n } from '@/i18n';
import { clock } from '@/platform/clock';
import { createConversation } from '@/services/chat/conversationApi';
import { uploadChatImages } from '@/services/chat/uploadChatImages';
import { useChatStore } from '@/store/chat/chat';
import { hasAnyId } from '@/store/chat/chatState';
import { replaceConversationId, resolveConversationAlias } from '@/store/chat/conversationIds';
import { requestQueue } from '@/sync/requestQueue';
import { whileUserStays } from '@/sync/usersWork';

/** The captures of this run. */
const begun = new Set<string>();

/** Shows the photos with what the user says of them, in a conversation that only this device knows so far. */
export function showCapture(
  captureId: string,
  { firstMessageKey }: CaptureChatConfig,
  photos: readonly CapturedPhoto[],
): string {
  const { conversationCaches, clearConversationCache, addOptimisticMessageToConversation } =
    useChatStore.getState();
  begun.add(captureId);
  // The app has ended in the midst of these.
  const leftOver = (id: string) => id.startsWith('capture-') && !begun.has(id);
  Object.keys(conversationCaches).filter(leftOver).forEach(clearConversationCache);
  const id = newChatId('temp');
  addOptimisticMessageToConversation(captureId, {
    id,
    content: i18n.t(firstMessageKey),
    isUser: true,
    timestamp: new Date(clock.now()),
    images: photos.map(({ uri, ...photo }) => ({ ...photo, url: uri })),
  });
  return id;
}

/** From now on the photos reach the assistant also without this run of the app. Answers their id in the queue. */
export function keepCapture(
  captureId: string,
  { source }: CaptureChatConfig,
  messageId: string,
  content: string,
): Promise<string> {
  const images = imagesOf(messageIn(captureId, messageId));
  const capture = { captureId, messageId, source, content, images, saidAt: clock.now() };
  return requestQueue.enqueue('photo_capture', capture, { isBeingSent: true });
}

/** Ends what `keepCapture` began. What was not sent goes on waiting, unless its user was told and may send it again. */
export async function releaseCapture(captureId: string, messageId: string, id: string, isOpen: boolean) {
  const isSent = messageIn(captureId, messageId)?._status !== 'failed';
  await (isSent || isOpen ? requestQueue.remove(id) : requestQueue.putBack(id));
}

/**
 * Brings the photos of a message to the service, one by one: together they may be more than it takes. What has arrived
 * stays there when a later one fails, which is thrown.
 */
export async function uploadCapture(
  captureId: string,
  config: CaptureChatConfig,
  messageId: string,
): Promise<void> {
  const { updateMessageInConversation } = useChatStore.getState();
  const conversationId = await createdCapture(captureId, config);
  for (const { url } of imagesOf(messageIn(captureId, messageId)).filter(isLocal)) {
    const [uploaded] = await whileUserStays(uploadChatImages([url], conversationId));
    if (!uploaded) throw new Error(i18n.t('chat.image_upload_failed'));
    const images = imagesOf(messageIn(captureId, messageId));
    updateMessageInConversation(captureId, messageId, {
      images: images.map((image) => (image.url === url ? { ...image, ...uploaded } : image)),
    });
  }
}

export const hasLocalPhotos = (captureId: string, messageId: string): boolean =>
  imagesOf(messageIn(captureId, messageId)).some(isLocal);

/** The conversation's id at the service, which makes it when it has none, and only one however often it is asked. */
async function createdCapture(captureId: string, { titleKey, source }: CaptureChatConfig): Promise<string> {
  const known = resolveConversationAlias(captureId);
  if (known !== captureId) return known;
  const creation = createConversation(i18n.t(titleKey), source, { requestId: captureId });
  const { id } = await whileUserStays(creation);
  useChatStore.getState().migrateConversationCache(captureId, id);
  replaceConversationId(captureId, id);
  return id;
}

const messageIn = (captureId: string, messageId: string): ChatMessageRecord | undefined =>
  useChatStore.getState().getConversationCache(captureId).messages.find(hasAnyId(messageId));

const imagesOf = (message: ChatMessageRecord | undefined): readonly MessageImage[] => message?.images ?? [];

export const isLocal = ({ url }: MessageImage) => !/^https?:/i.test(url);
