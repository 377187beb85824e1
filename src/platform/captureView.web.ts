import { domToBlob } from 'modern-screenshot';
import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Draws a view, as large as it lies there, into a PNG file, and answers its address. */
export async function captureView(view: RefObject<View | null>): Promise<string> {
  const picture = await domToBlob(view.current as unknown as HTMLElement, {
    type: 'image/png',
    scale: window.devicePixelRatio,
    // A picture in it that never comes stays out.
    timeout: 3000,
  });
  return URL.createObjectURL(picture);
}
