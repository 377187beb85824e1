import { fittingSize } from '@/components/ui/theme';

export const USUAL_SIZE = 14;

/** Words in smaller letters are a strain to read. */
const SMALLEST = 11;
/** What lies between two labels. */
const BORDERS = 14;

/** Pills of equal width: side by side, or in two lines where the longest of their words wouldn't fit. */
export function pillGrid(labels: string[], width: number): { columns: number; fontSize: number } {
  const sizeIn = (columns: number) => {
    const room = 1.1 * (width / columns - BORDERS);
    // One size for all of them, so that the longest fits in a browser, too.
    return Math.min(...labels.map((label) => fittingSize(label, room, USUAL_SIZE, 0)));
  };
  const inOneLine = sizeIn(labels.length);
  if (inOneLine >= SMALLEST) return { columns: labels.length, fontSize: inOneLine };
  const columns = Math.ceil(labels.length / 2);
  return { columns, fontSize: Math.max(SMALLEST, sizeIn(columns)) };
}
