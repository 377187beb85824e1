import { Pressable, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Image } from '@/components/ui/image';
import type { MessageImage } from '@/domain/chat/chatMessage';
import { getContainedImageSize } from '@/domain/chat/getContainedImageSize';
import { styles } from './styles';

interface MessageImagesProps {
  images: readonly MessageImage[];
  isUser: boolean;
  /** Who sent them, if neither the user nor the assistant did. */
  otherUsername?: string;
  onPress: (image: MessageImage) => void;
  /** Where the pictures stand for the whole message. */
  onLongPress?: () => void;
}

export function MessageImages({ images, isUser, otherUsername, onPress, onLongPress }: MessageImagesProps) {
  const { t } = useLocalization();
  const author = isUser ? t('chat.quote_you') : otherUsername || t('chat.quote_ai');
  const place = isUser && ({ justifyContent: 'flex-end' } as const);
  return (
    <View style={[styles.imagesContainer, place, onLongPress && { marginBottom: 0 }]}>
      {images.map((image, index) => {
        const address = image.thumbnailUrl || image.url;
        return (
          <Pressable
            // biome-ignore lint/suspicious/noArrayIndexKey: a picture may stand there twice, and none moves.
            key={`${image.url}-${index}`}
            role="button"
            aria-label={`${author}: ${t('chat.ux.a11y_image')}`}
            onPress={() => onPress(image)}
            onLongPress={onLongPress ?? nothing}
            delayLongPress={500}
            style={({ pressed }) => pressed && { opacity: 0.9 }}
          >
            <Image
              source={address}
              recyclingKey={address}
              contentFit="cover"
              cachePolicy="memory-disk"
              alt=""
              style={[styles.messageImage, getContainedImageSize(image, SIDE, SIDE)]}
            />
          </Pressable>
        );
      })}
    </View>
  );
}

/** A picture that is held isn't tapped: it must not open when the finger leaves it. */
const nothing = () => {};

/** The longest that a picture gets in either direction. */
const SIDE = 200;
