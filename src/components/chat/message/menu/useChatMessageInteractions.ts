import { useRef, useState } from 'react';
import { useWindowDimensions, type View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import type { MessageImage } from '@/domain/chat/chatMessage';
import { messageWords, quoteText } from '@/domain/chat/quoteText';
import { copyText } from '@/platform/clipboard';
import { clock } from '@/platform/clock';
import { impact, notify } from '@/platform/haptics';
import type { ChatMessageInteraction, ChatMessageProps, MessageMenuPosition } from '../types';
import { getMenuPosition } from './menuPosition';
import { useMessageFavorite } from './useMessageFavorite';

interface ChatMessageInteractionInputs
  extends Pick<
    ChatMessageProps,
    | 'content'
    | 'isUser'
    | 'isDMMode'
    | 'rowKey'
    | 'messageId'
    | 'messageStatus'
    | 'onQuoteMessage'
    | 'onDeleteMessage'
  > {
  imageCount?: number;
  /** How many entries the menu has of `extraMenuEntries`. */
  extraMenuItems?: number;
}

const DOUBLE_TAP_MS = 300;

/** At most one thing is open above a message: whatever opens next closes it. */
type OpenLayer =
  | { kind: 'menu' | 'selectText' | 'delete' | 'edit' }
  | { kind: 'rating'; rating: 'up' | 'down' | null }
  | { kind: 'image'; image: MessageImage };

/** What can be done with one message; its bubble and its overlays share it. */
export function useChatMessageInteractions({
  content,
  isUser,
  isDMMode,
  rowKey,
  messageId,
  messageStatus,
  imageCount = 0,
  extraMenuItems = 0,
  onQuoteMessage,
  onDeleteMessage,
}: ChatMessageInteractionInputs): ChatMessageInteraction {
  const { t } = useLocalization();
  const window = useWindowDimensions();
  const bubbleRef = useRef<View>(null);
  const lastTap = useRef(0);
  const [held, setHeld] = useState<{ rowKey?: string; layer: OpenLayer | null }>({ layer: null });
  const layer = held.rowKey === rowKey ? held.layer : null;
  const [menuPosition, setMenuPosition] = useState(NOWHERE);
  const hasText = content.trim() !== '';
  const isPersons = isUser || !!isDMMode;
  // The service keeps favourites only of what is said with the assistant.
  const canFavorite = !!messageId && messageStatus === 'sent' && !isDMMode;
  const showContextMenu = layer?.kind === 'menu';
  const favorite = useMessageFavorite(canFavorite ? messageId : undefined, showContextMenu);

  const open = (next: OpenLayer) => setHeld({ rowKey, layer: next });
  const close = (kind: OpenLayer['kind']) =>
    setHeld((shown) => (shown.layer?.kind === kind ? { rowKey, layer: null } : shown));
  const setShown = (kind: 'menu' | 'selectText' | 'delete') => (isShown: boolean) =>
    isShown ? open({ kind }) : close(kind);

  return {
    bubbleRef,
    handlePress: () => {
      const now = clock.now();
      const isSecond = now - lastTap.current < DOUBLE_TAP_MS;
      lastTap.current = isSecond ? 0 : now;
      if (isSecond && hasText) open({ kind: 'selectText' });
    },
    handleLongPress: () =>
      bubbleRef.current?.measureInWindow((x, y, width, height) => {
        const own = [true, hasText, onQuoteMessage, canFavorite, onDeleteMessage && messageId];
        const entries = own.filter(Boolean).length + extraMenuItems;
        setMenuPosition(getMenuPosition({ x, y, width, height }, entries, window));
        impact('medium');
        open({ kind: 'menu' });
      }),
    copy: () => {
      close('menu');
      const text = messageWords({ content, isUser: isPersons });
      if (text) void copyText(text).then((isCopied) => isCopied && notify('success'));
    },
    canFavorite,
    isFavorited: favorite.isFavorited,
    toggleFavorite: favorite.toggle,
    favoriteFromMenu: () => {
      close('menu');
      favorite.toggle();
    },
    quoteFromMenu: () => {
      close('menu');
      const words = messageWords({ content, isUser: isPersons });
      const text = words || (imageCount > 0 ? t('chat.quote_image') : '');
      if (text && messageId) onQuoteMessage?.({ messageId, text: quoteText(text), isUser });
    },
    deleteFromMenu: () => (onDeleteMessage && messageId ? open({ kind: 'delete' }) : close('menu')),
    confirmDelete: () => {
      close('delete');
      if (messageId) onDeleteMessage?.(messageId);
    },
    showDeleteConfirm: layer?.kind === 'delete',
    setShowDeleteConfirm: setShown('delete'),
    showContextMenu,
    setShowContextMenu: setShown('menu'),
    hasText,
    showSelectText: layer?.kind === 'selectText',
    setShowSelectText: setShown('selectText'),
    openSelectText: () => open({ kind: 'selectText' }),
    previewImage: layer?.kind === 'image' ? layer.image : null,
    setPreviewImage: (image) => (image ? open({ kind: 'image', image }) : close('image')),
    menuPosition,
    ratingSheet: layer?.kind === 'rating' ? layer : null,
    openRatingSheet: (rating) => open({ kind: 'rating', rating }),
    closeRatingSheet: () => close('rating'),
    showEditSheet: layer?.kind === 'edit',
    openEditSheet: () => open({ kind: 'edit' }),
    closeEditSheet: () => close('edit'),
  };
}

const NOWHERE: MessageMenuPosition = {
  bubbleY: 0,
  bubbleHeight: 0,
  left: 0,
  arrowLeft: 0,
  arrowDown: true,
  width: 200,
};
