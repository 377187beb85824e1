// biome-ignore lint/style/noRestrictedImports: the one place that draws them
import { Image as ExpoImage, type ImageProps } from 'expo-image';

interface Props extends Omit<ImageProps, 'alt' | 'accessibilityLabel' | 'accessible'> {
  /** What people who hear the screen are told of it; empty for decoration, which is passed by. */
  alt: string;
}

/** Every picture of the app, from a file or an address. Browsers ignore the library's own `alt`. */
export function Image({ alt, ...props }: Props) {
  // A browser would drag the picture off instead of the list or page that it lies in.
  return <ExpoImage {...props} draggable={false} accessible={alt !== ''} accessibilityLabel={alt} />;
}
