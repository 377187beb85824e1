import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { VisibleParts } from './bubbleParts';
import { MessageImages } from './MessageImages';
import { SingleBubble } from './SingleBubble';
import { styles } from './styles';
import { UserMarks } from './UserMarks';

interface UserPicturesProps extends VisibleParts {
  width: StyleProp<ViewStyle>;
}

/** A user's pictures, with a bubble under them when something is said with them. */
export function UserPictures({ width, ...parts }: UserPicturesProps) {
  const { message, interaction } = parts;
  const { content, metadata, images = [] } = message;
  const { bubbleRef, handleLongPress, setPreviewImage } = interaction;
  const text = content.trim();
  if (metadata?.messageKind === 'image' || text === '' || text === '📷') {
    return (
      <View style={styles.userImageBubbleColumn}>
        <View ref={bubbleRef} style={styles.imageOnlyMessage}>
          <MessageImages images={images} isUser onPress={setPreviewImage} onLongPress={handleLongPress} />
          <UserMarks message={message} />
        </View>
      </View>
    );
  }
  return (
    <View style={styles.userImageBubbleColumn}>
      <MessageImages images={images} isUser onPress={setPreviewImage} />
      <View style={[styles.quotedBubbleRow, styles.userContainer]}>
        <SingleBubble {...parts} width={[width, { maxWidth: '100%' }]} />
      </View>
    </View>
  );
}
