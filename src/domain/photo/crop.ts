export const MIN_SCALE = 1;
export const MAX_SCALE = 4;

export interface Size {
  width: number;
  height: number;
}

export interface Shift {
  x: number;
  y: number;
}

/** A square of a picture, in whole pixels of it. */
export interface CropRect extends Size {
  originX: number;
  originY: number;
}

/** Points per pixel at which the picture's shorter side is as long as the frame's. */
export const fitFactor = ({ width, height }: Size, frame: number): number => frame / Math.min(width, height);

/** The nearest shift that leaves no gap between the frame and the picture, shown at `display` size and zoomed. */
export function clampTranslation({ x, y }: Shift, scale: number, display: Size, frame: number): Shift {
  'worklet';
  const maxX = Math.max(0, (display.width * scale - frame) / 2);
  const maxY = Math.max(0, (display.height * scale - frame) / 2);
  return { x: Math.min(maxX, Math.max(-maxX, x)), y: Math.min(maxY, Math.max(-maxY, y)) };
}

export function clampScale(scale: number): number {
  'worklet';
  return Math.min(MAX_SCALE, Math.max(MIN_SCALE, scale));
}

/** What the frame shows of the picture after it was zoomed about its centre and then shifted. */
export function cropRect(picture: Size, frame: number, scale: number, shift: Shift): CropRect {
  const pointsPerPixel = fitFactor(picture, frame) * scale;
  const exactSide = frame / pointsPerPixel;
  const side = Math.round(Math.min(exactSide, picture.width, picture.height));
  // Held inside after rounding, or phones refuse to cut the square.
  const origin = (length: number, moved: number) =>
    Math.max(0, Math.min(length - side, Math.round((length - exactSide) / 2 - moved / pointsPerPixel)));
  return {
    originX: origin(picture.width, shift.x),
    originY: origin(picture.height, shift.y),
    width: side,
    height: side,
  };
}
