import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Image } from '@/components/ui/image';
import { AVATAR_GAP, useChatAvatarSize } from '../avatars';
import { styles } from './styles';

interface CompanionStickerProps {
  url: string;
  hasAvatar: boolean;
  /** Of a message's row. */
  style: StyleProp<ViewStyle>;
}

/** A sticker that the assistant has sent, in line with its bubble. */
export function CompanionSticker({ url, hasAvatar, style }: CompanionStickerProps) {
  const avatarSize = useChatAvatarSize();
  return (
    <View style={style}>
      {hasAvatar ? <View style={{ width: avatarSize + AVATAR_GAP }} /> : null}
      <Image
        source={url}
        recyclingKey={url}
        contentFit="contain"
        cachePolicy="memory-disk"
        alt=""
        style={styles.companionSticker}
      />
    </View>
  );
}
