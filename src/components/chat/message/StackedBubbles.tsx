import { View } from 'react-native';
import { BubbleTail } from './BubbleTail';
import type { VisibleParts } from './bubbleParts';
import { stackedWidth } from './bubbleWidths';
import { MessageMarkdown } from './MessageMarkdown';
import { MessageText } from './MessageText';
import { ModeBadges } from './ModeBadges';
import { MessagePressArea } from './menu';
import { ReplyExtras } from './ReplyExtras';
import { styles } from './styles';
import { useBubbleLook } from './useBubbleLook';

interface StackedBubblesProps extends VisibleParts {
  /** The column of the reply's process has the width. */
  isInColumn: boolean;
}

/** A reply that is written as several bubbles, one below the other. */
export function StackedBubbles({ isInColumn, ...parts }: StackedBubblesProps) {
  const { message, interaction, contentState } = parts;
  const { metadata, chatStyle = 'main' } = message;
  const { fill } = useBubbleLook(message);
  const blocks = contentState.stackedBlocks ?? [];
  const lastPlace = blocks.length - 1;
  return (
    <MessagePressArea
      ref={interaction.bubbleRef}
      onPress={interaction.handlePress}
      onLongPress={interaction.handleLongPress}
      style={isInColumn ? { width: '100%' } : stackedWidth(chatStyle)}
    >
      {blocks.map(({ id, text }, place) => (
        <View key={id} style={[styles.stackedBubble, shapeAt(place, lastPlace), { backgroundColor: fill }]}>
          {place === lastPlace ? <BubbleTail side="left" color={fill} /> : null}
          {place === 0 ? <ModeBadges isUser={false} metadata={metadata} /> : null}
          <MessageText text={text} isUser={false} onLongPress={interaction.handleLongPress}>
            <MessageMarkdown text={text} />
          </MessageText>
        </View>
      ))}
      <ReplyExtras {...parts} />
    </MessagePressArea>
  );
}

function shapeAt(place: number, last: number) {
  if (last === 0) return styles.stackedBubbleOnly;
  if (place === 0) return styles.stackedBubbleFirst;
  return place === last ? styles.stackedBubbleLast : styles.stackedBubbleMiddle;
}
