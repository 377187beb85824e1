import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { newChatId } from '@/domain/chat/chatIds';
import type { ChatSendOptions } from '@/domain/chat/chatTurn';
import type { ImageUploader } from '@/domain/chat/composerAttachment';
import type { CaptureChatConfig, CapturedPhoto } from '@/domain/health/captures';
import { useChatMessages } from '@/hooks/chat/useChatMessages';
import { clock } from '@/platform/clock';
import { uploadChatImages } from '@/services/chat/uploadChatImages';
import { useAuthStore } from '@/store/account/auth';
import { useChatStore, useConversationMessages } from '@/store/chat/chat';
import { discardConversation } from '@/store/chat/discardConversation';
import { useDayStartMinute } from '@/store/shell/settings';
import {
  hasLocalPhotos,
  keepCapture,
  releaseCapture,
  showCapture,
  uploadCapture,
} from '@/sync/health/photoCapture';

/**
 * A conversation in which the assistant enters what photos show. It begins when its sheet opens. What was begun goes on
 * when that closes, in the request queue if need be, and then the device forgets the conversation. `onTurnEnd` is called
 * after each turn, as it may have changed something.
 */
export function useCaptureChat(
  config: CaptureChatConfig,
  photos: readonly CapturedPhoto[],
  onTurnEnd: () => void,
) {
  const { t } = useLocalization();
  const user = useAuthStore((state) => state.user);
  const [captureId] = useState(() => newChatId('capture'));
  const messages = useConversationMessages(captureId);
  const names = {
    currentUserAvatarUrl: user?.avatarUrl ?? undefined,
    currentUsername: user?.nickname || t('chat.user_default'),
  };
  const chat = useChatMessages({
    ...names,
    conversationId: captureId,
    dayStartMinute: useDayStartMinute(),
    source: config.source,
  });
  const work = useRef({ underWay: 0, isClosed: false });
  /** Says that the photos didn't arrive, as long as that is so. */
  const notice = useRef('');
  const [isSending, setIsSending] = useState(false);

  const forget = () => {
    const { underWay, isClosed } = work.current;
    if (isClosed && underWay === 0) discardConversation(captureId);
  };
  const follow = async (turn: Promise<void> | undefined) => {
    if (!turn) return;
    work.current.underWay += 1;
    setIsSending(true);
    await turn;
    work.current.underWay -= 1;
    setIsSending(work.current.underWay > 0);
    onTurnEnd();
    forget();
  };

  const sendPhotos = async (messageId: string, content: string) => {
    const { deleteMessageInConversation, markMessageAsFailedInConversation, addMessageToConversation } =
      useChatStore.getState();
    if (notice.current) deleteMessageInConversation(captureId, notice.current);
    const kept = await keepCapture(captureId, config, messageId, content);
    try {
      await uploadCapture(captureId, config, messageId);
      await chat.handleRetryMessage(messageId, content);
    } catch (error) {
      console.log('[Capture] Photos not sent:', error instanceof Error ? error.message : 'unknown');
      markMessageAsFailedInConversation(captureId, messageId, t('chat.toast.send_failed'));
      notice.current = `err-${clock.now()}`;
      addMessageToConversation(captureId, {
        id: notice.current,
        content: t(config.uploadFailedKey),
        isUser: false,
        timestamp: new Date(clock.now()),
      });
    }
    await releaseCapture(captureId, messageId, kept, !work.current.isClosed);
  };

  const start = useEffectEvent(() => {
    if (photos.length === 0) return;
    const id = showCapture(captureId, config, photos);
    void follow(sendPhotos(id, t(config.firstMessageKey)));
  });
  const close = useEffectEvent(() => {
    work.current.isClosed = true;
    forget();
  });
  useEffect(() => {
    start();
    return close;
  }, []);

  const upload: ImageUploader = (uris, _, options) => uploadChatImages(uris, captureId, options);
  return {
    ...names,
    captureId,
    messages,
    isSending,
    isTyping: chat.isTyping,
    isStreaming: chat.isStreaming,
    upload,
    send(text: string, options?: ChatSendOptions): boolean {
      if (messages.length === 0) return false;
      void follow(chat.handleSendStreamingMessage(text, options));
      return true;
    },
    retry(messageId: string, content: string) {
      if (!hasLocalPhotos(captureId, messageId))
        return void follow(chat.handleRetryMessage(messageId, content));
      useChatStore.getState().markMessageAsRetryingInConversation(captureId, messageId);
      void follow(sendPhotos(messageId, content));
    },
  };
}
