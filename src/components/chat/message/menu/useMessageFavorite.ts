import { useEffect, useRef, useState } from 'react';
import { getMessageFavorite, setMessageFavorite } from '@/services/chat/chatHistoryApi';

/** Whether a message is a favourite, as last heard or chosen; the service is asked whenever the menu opens. */
export function useMessageFavorite(messageId: string | undefined, isMenuOpen: boolean) {
  const [known, setKnown] = useState({ messageId, isFavorited: false });
  // A later row in the same place begins without a star.
  const isFavorited = known.messageId === messageId && known.isFavorited;
  const hasToggled = useRef(false);
  const writing = useRef<Promise<unknown>>(Promise.resolve());

  useEffect(() => {
    if (!isMenuOpen || !messageId) return;
    hasToggled.current = false;
    let isAsked = true;
    const hear = (heard: boolean) => {
      if (isAsked && !hasToggled.current) setKnown({ messageId, isFavorited: heard });
    };
    // What is still being written would be answered as it was before.
    void writing.current.then(() => getMessageFavorite(messageId)).then(hear, () => undefined);
    return () => {
      isAsked = false;
    };
  }, [isMenuOpen, messageId]);

  const toggle = () => {
    if (!messageId) return;
    hasToggled.current = true;
    setKnown({ messageId, isFavorited: !isFavorited });
    writing.current = writing.current
      .then(() => setMessageFavorite(messageId, !isFavorited))
      .catch((error) => console.warn('[useMessageFavorite] Favourite not changed:', error));
  };
  return { isFavorited, toggle };
}
