import { useEffect, useEffectEvent } from 'react';
import { chatPhotosOfLastRun, pickChatPhotos, takeChatPhoto } from '@/components/photo';
import { afterInteractions } from '@/platform/afterInteractions';

interface PhotoSources {
  conversationKey?: string;
  /** How many pictures can still be added. */
  room: number;
  onPhotos: (uris: string[]) => void;
}

/** Adds pictures from the library and the camera, also one that the user was taking when the phone ended the app. */
export function usePhotoSources({ conversationKey = '', room, onPhotos }: PhotoSources) {
  const add = useEffectEvent(onPhotos);
  useEffect(
    () => afterInteractions(() => void chatPhotosOfLastRun(conversationKey).then((uris) => add(uris))),
    [conversationKey],
  );
  return {
    pick: async () => {
      if (room > 0) onPhotos(await pickChatPhotos(conversationKey, room));
    },
    take: async () => {
      if (room > 0) onPhotos(await takeChatPhoto(conversationKey));
    },
  };
}
