import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { BubbleTail } from './BubbleTail';
import type { VisibleParts } from './bubbleParts';
import { CollapsibleUserText, FoldToggle, MOST_SIGNS } from './CollapsibleUserText';
import { QuillbeamTagsContent } from './desktopBot/QuillbeamTagsContent';
import { MessageImages } from './MessageImages';
import { MessageMarkdown } from './MessageMarkdown';
import { MessageText } from './MessageText';
import { ModeBadges } from './ModeBadges';
import { MessagePressArea } from './menu';
import { ReplyExtras } from './ReplyExtras';
import { styles } from './styles';
import { UserMarks } from './UserMarks';
import { useBubbleLook } from './useBubbleLook';

interface SingleBubbleProps extends VisibleParts {
  width: StyleProp<ViewStyle>;
}

export function SingleBubble({ width, ...parts }: SingleBubbleProps) {
  const { message, interaction, contentState } = parts;
  const { content, isUser, metadata, images = [], otherUsername } = message;
  const { fill } = useBubbleLook(message);
  return (
    <MessagePressArea
      ref={interaction.bubbleRef}
      onPress={interaction.handlePress}
      onLongPress={interaction.handleLongPress}
      style={[styles.bubble, isUser ? styles.userBubble : styles.aiBubble, { backgroundColor: fill }, width]}
    >
      <BubbleTail side={isUser ? 'right' : 'left'} color={fill} />
      {isUser ? <UserMarks message={message} /> : null}
      <ModeBadges isUser={isUser} metadata={metadata} />
      {!isUser && images.length > 0 ? (
        <MessageImages {...{ images, otherUsername }} isUser={false} onPress={interaction.setPreviewImage} />
      ) : null}
      {content.trim() ? (
        <MessageText text={content} {...{ isUser, otherUsername }} onLongPress={interaction.handleLongPress}>
          <Words message={message} contentState={contentState} />
        </MessageText>
      ) : null}
      {isUser ? null : <ReplyExtras {...parts} />}
    </MessagePressArea>
  );
}

function Words({ message, contentState }: Pick<VisibleParts, 'message' | 'contentState'>): React.ReactNode {
  const { fill, textColor } = useBubbleLook(message);
  const { contentWithoutReplies, isQuillbeamMessage } = contentState;
  if (message.isUser) {
    return (
      <CollapsibleUserText
        rowKey={message.rowKey}
        text={contentWithoutReplies}
        bubbleColor={fill}
        textColor={textColor}
        selectable
        style={[styles.text, { color: textColor }]}
      />
    );
  }
  if (isQuillbeamMessage) {
    return <QuillbeamTagsContent key={message.rowKey} content={contentWithoutReplies} />;
  }
  return message.isDMMode && contentWithoutReplies.length > MOST_SIGNS ? (
    <LongMarkdown key={message.rowKey} text={contentWithoutReplies} color={textColor} />
  ) : (
    <MessageMarkdown text={contentWithoutReplies} />
  );
}

/** What another person wrote at great length begins with what can be drawn at once. */
function LongMarkdown({ text, color }: { text: string; color: string }) {
  const [isExpanded, setIsExpanded] = useState(false);
  return (
    <>
      <MessageMarkdown text={isExpanded ? text : `${text.slice(0, MOST_SIGNS)}…`} />
      <FoldToggle isExpanded={isExpanded} color={color} onPress={() => setIsExpanded(!isExpanded)} />
    </>
  );
}
