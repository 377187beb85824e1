export const TITLE_HEIGHT = 48;

/** Where each place begins; one that was never laid out is as high as a title. */
function tops(heights: readonly number[]): number[] {
  'worklet';
  let top = 0;
  return heights.map((height) => {
    const own = top;
    top += height || TITLE_HEIGHT;
    return own;
  });
}

/** The place over which a dragged row's middle is. */
export function placeUnder(heights: readonly number[], from: number, dragged: number): number {
  'worklet';
  const begins = tops(heights);
  const centre = (begins[from] ?? 0) + (heights[from] || TITLE_HEIGHT) / 2 + dragged;
  const place = begins.findIndex((top, at) => centre < top + (heights[at] || TITLE_HEIGHT));
  return place < 0 ? heights.length - 1 : place;
}

/** How far from its old place a dropped row comes to lie. */
export function landingOf(heights: readonly number[], from: number, to: number): number {
  'worklet';
  const begins = tops(heights);
  const [start, end] = [begins[from] ?? 0, begins[to] ?? 0];
  if (to <= from) return end - start;
  return end + (heights[to] || TITLE_HEIGHT) - start - (heights[from] || TITLE_HEIGHT);
}

/** How another row makes room. */
export function shiftOf(place: number, heights: readonly number[], from: number, to: number): number {
  'worklet';
  const height = heights[from] || TITLE_HEIGHT;
  if (from < 0) return 0;
  if (from < to && place > from && place <= to) return -height;
  return from > to && place >= to && place < from ? height : 0;
}
