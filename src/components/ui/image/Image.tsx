// biome-ignore lint/style/noRestrictedImports: the one place that draws them
import { Image as ExpoImage, type ImageProps } from 'expo-image';
import { useState } from 'react';

interface Props extends Omit<ImageProps, 'alt' | 'accessibilityLabel' | 'accessible'> {
  /** What people who hear the screen are told of it; empty for decoration, which is passed by. */
  alt: string;
}

/** Every picture of the app, from a file or an address. Browsers ignore the library's own `alt`. */
export function Image({ alt, source, onError, ...props }: Props) {
  const [missing, setMissing] = useState<ImageProps['source']>();
  return (
    <ExpoImage
      {...props}
      // A phone keeps the placeholder where the network is away, and a browser would show a broken picture.
      source={missing && missing === source ? props.placeholder : source}
      onError={(event) => {
        setMissing(source);
        onError?.(event);
      }}
      // A browser would drag the picture off instead of the list or page that it lies in.
      draggable={false}
      accessible={alt !== ''}
      accessibilityLabel={alt}
    />
  );
}
