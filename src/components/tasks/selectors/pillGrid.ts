import { TEXT_SIZE, textWidth } from '@/components/ui/theme';

/** Of all lines alike, as they stand one under the other. */
export const LINE_TEXT_SIZE = TEXT_SIZE.tiny;

/** What lies between two labels. */
const BORDERS = 14;

/** How many pills of equal width stand side by side: all, or half of them where the longest label wouldn't fit. */
export function pillColumns(labels: string[], width: number): number {
  const room = width / labels.length - BORDERS;
  return labels.every((label) => boldWidth(label) <= room) ? labels.length : Math.ceil(labels.length / 2);
}

/** Labels of one word or two are too short for the usual guess, by which all letters are equally wide. */
function boldWidth(label: string): number {
  const count = (letters: RegExp) => label.match(letters)?.length ?? 0;
  return textWidth(label, LINE_TEXT_SIZE) + (count(/[mwMW]/g) - count(/[ fijlrtI]/g)) * 0.3 * LINE_TEXT_SIZE;
}
