/** What the bars, the card and the buttons take of a small phone's height. */
const BESIDE = 410;

/** How large the clock is between the card and the buttons of a window. */
export const clockSizeFor = (width: number, height: number): number =>
  Math.round(Math.min(320, Math.max(140, Math.min(0.68 * width, 0.34 * height, height - BESIDE))));

/** Alone on the screen it has the same size on every phone. */
export const IMMERSIVE_CLOCK_SIZE = 270;
