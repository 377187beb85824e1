const USUAL = 18;
const SMALLEST = 14;

/**
 * The size at which a title fits into one line; one that is still too long has the smallest and takes two.
 * Judged by its letters and not measured, so that it has its size from the first frame on.
 */
export function headerTitleSize(title: string, room: number): number {
  return Math.max(SMALLEST, Math.min(USUAL, Math.floor(room / widthInEm(title))));
}

/** Chinese, Japanese and Korean characters fill a square; for others, this suits bold letters of the usual fonts. */
function widthInEm(text: string): number {
  let width = 0;
  for (const character of text) width += character >= '\u2e80' ? 1 : 0.6;
  return width;
}
