import type { MessageImage } from './chatMessage';

/** Fits a picture into a box without enlarging it; one of unknown size gets a square. */
export function getContainedImageSize(
  { width = 0, height = 0 }: MessageImage,
  maxWidth: number,
  maxHeight: number,
) {
  const side = Math.min(maxWidth, maxHeight);
  if (!(Number.isFinite(width) && Number.isFinite(height) && width > 0 && height > 0)) {
    return { width: side, height: side };
  }
  const scale = Math.min(1, maxWidth / width, maxHeight / height);
  return { width: width * scale, height: height * scale };
}
