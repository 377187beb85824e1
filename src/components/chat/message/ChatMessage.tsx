import { memo } from 'react';
import { View } from 'react-native';
import { isStoredAiReaction } from '@/store/chat/aiReaction';
import { CompanionSticker } from './CompanionSticker';
import { MessageAvatar } from './MessageAvatar';
import { ChatMessageOverlays, extraMenuEntries, useChatMessageInteractions } from './menu';
import { ReadableBubble } from './ReadableBubble';
import { styles } from './styles';
import type { ChatMessageProps } from './types';
import { useChatMessageContent } from './useChatMessageContent';

/**
 * One message of a chat, with its avatar and whatever opens from it. It draws again only when a prop is another: so the
 * functions that a screen hands to its messages stay the same from drawing to drawing. Lists use their rows again for
 * other messages, so what is unfolded in one belongs to its `rowKey`: state by `useRowState`, or a part with that
 * `key`. `tests/chatScenes.test.ts` walks through every kind of reply.
 */
export const ChatMessage = memo(function ChatMessage(props: ChatMessageProps) {
  const { messageStatus = 'sent', showAvatar = true, chatStyle = 'main', isDMMode = false } = props;
  const rowKey = props.rowKey ?? props.messageId;
  const message = { ...props, rowKey, messageStatus, showAvatar, chatStyle, isDMMode };
  const { isUser, metadata, images = [] } = message;
  const interaction = useChatMessageInteractions({
    ...message,
    imageCount: images.length,
    extraMenuItems: extraMenuEntries(message).length,
  });
  const contentState = useChatMessageContent(message);
  const hasAvatar = showAvatar && chatStyle !== 'secondary';
  const row = [
    styles.container,
    isUser ? styles.userContainer : styles.aiContainer,
    !hasAvatar && styles.noAvatarContainer,
  ];
  const sticker = metadata?.sticker?.url;
  const isReactedTo = isUser && isStoredAiReaction(metadata?.aiReaction);
  return (
    <>
      <View style={[row, isReactedTo && styles.withReaction]}>
        {hasAvatar && !isUser ? <MessageAvatar message={message} /> : null}
        <ReadableBubble message={message} interaction={interaction} contentState={contentState} />
        {hasAvatar && isUser ? <MessageAvatar message={message} /> : null}
        <ChatMessageOverlays message={message} interaction={interaction} contentState={contentState} />
      </View>
      {sticker && !isUser ? <CompanionSticker url={sticker} hasAvatar={hasAvatar} style={row} /> : null}
    </>
  );
});
