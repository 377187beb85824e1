import { Image, type ImageStyle } from 'expo-image';
import type { StyleProp } from 'react-native';
import type { Picture } from './illustrationImages';

interface Props {
  picture: Picture;
  style?: StyleProp<ImageStyle>;
  /** Milliseconds of fading in. */
  fade?: number;
}

/** A picture that fills its frame and crops what overflows; decoration, so screen readers pass it by. */
export function Illustration({ picture, style, fade }: Props) {
  return (
    <Image
      source={picture}
      style={style}
      contentFit="cover"
      transition={fade}
      accessible={false}
      accessibilityLabel=""
    />
  );
}
