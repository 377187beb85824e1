import type { ImageStyle } from 'expo-image';
import type { StyleProp } from 'react-native';
import { Image } from '@/components/ui/image';
import type { Picture } from './illustrationImages';

interface Props {
  picture: Picture;
  style?: StyleProp<ImageStyle>;
  /** Milliseconds of fading in. */
  fade?: number;
  /** How much of what a low frame cuts off is cut at the top; half of it, left out. */
  cutAtTop?: `${number}%`;
}

/** A picture that fills its frame and crops what overflows; decoration, so screen readers pass it by. */
export function Illustration({ picture, style, fade, cutAtTop = '50%' }: Props) {
  return (
    <Image
      source={picture}
      style={style}
      contentFit="cover"
      contentPosition={{ top: cutAtTop, left: '50%' }}
      transition={fade}
      alt=""
    />
  );
}
