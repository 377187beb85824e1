/**
 * The size at which a text fits into one line, between the usual and the smallest one. Judged by its letters and not
 * measured, so that it has its size from the first frame on.
 */
export function fittingSize(text: string, room: number, usual: number, smallest: number): number {
  return Math.max(smallest, Math.min(usual, Math.floor((room / widthInEm(text)) * 2) / 2));
}

/** The one size at which no word of several labels breaks. */
export const sizeForWords = (labels: string[], room: number, usual: number, smallest: number): number =>
  Math.min(
    ...labels
      .flatMap((label) => label.split(/[\s-]/))
      .map((word) => fittingSize(word, room, usual, smallest)),
  );

/** About how wide a text is in one line, a little rounded up. */
export const textWidth = (text: string, size: number): number => Math.ceil(size * widthInEm(text));

/** Chinese, Japanese and Korean characters fill a square; for others, this suits bold letters of the usual fonts. */
function widthInEm(text: string): number {
  let width = 0;
  for (const character of text) width += character >= '\u2e80' ? 1 : 0.6;
  return width;
}
