import { useState } from 'react';
import { afterSheet } from '@/components/ui/dialogs/afterSheet';
import type { CapturedPhoto } from '@/domain/health/captures';

/** The way from the camera to the chat about its photos. `onTurnEnd` also hears of the chat's end. */
export function usePhotoCapture(onTurnEnd: () => void) {
  const [open, setOpen] = useState<'camera' | 'chat' | null>(null);
  const [photos, setPhotos] = useState<readonly CapturedPhoto[]>([]);
  const openChat = (taken: readonly CapturedPhoto[]) => {
    setPhotos(taken);
    setOpen('chat');
  };
  const close = () => setOpen(null);
  return {
    openCamera: () => setOpen('camera'),
    openChat,
    camera: {
      visible: open === 'camera',
      onClose: close,
      onDone(taken: CapturedPhoto[]) {
        close();
        afterSheet(() => openChat(taken));
      },
    },
    chat: {
      visible: open === 'chat',
      photos,
      onTurnEnd,
      onClose() {
        close();
        onTurnEnd();
      },
    },
  };
}
