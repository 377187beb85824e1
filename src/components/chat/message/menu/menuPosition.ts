import { oneLineSize, TEXT_SIZE } from '@/components/ui/theme';
import type { MessageMenuPosition } from '../types';

interface Size {
  width: number;
  height: number;
}

/** The least width of one entry. */
const ENTRY_WIDTH = 58;
/** Between the menu's edge and its entries. */
export const MENU_PADDING = 4;
/** The least distance between the menu and the sides of the window. */
const EDGE = 12;
const ARROW_WIDTH = 16;

/** A menu of that many entries beside a bubble: above it, or below one that stands high. */
export function getMenuPosition(
  bubble: Size & { x: number; y: number },
  entries: number,
  window: Size,
): MessageMenuPosition {
  const width = Math.min(entries * ENTRY_WIDTH + 2 * MENU_PADDING, window.width - 2 * EDGE);
  return {
    bubbleY: bubble.y,
    bubbleHeight: bubble.height,
    arrowDown: bubble.y > window.height / 3,
    width,
    ...pointAt(bubble.x + bubble.width / 2, width, window.width),
  };
}

/** Gives the entries the width that their words need, in several rows where the window is too narrow for one. */
export function fitEntries(
  { left, arrowLeft }: MessageMenuPosition,
  labels: readonly string[],
  window: { width: number; fontScale: number },
) {
  const letter = LETTER * Math.min(window.fontScale, LARGEST_FONT_SCALE);
  const needed = Math.max(...labels.map(lettersInTwoLines)) * letter + BESIDE_LABEL;
  const room = window.width - 2 * (EDGE + MENU_PADDING);
  const entryWidth = Math.min(Math.max(ENTRY_WIDTH, needed), room / 2);
  const rows = Math.ceil(labels.length / Math.floor(room / entryWidth));
  const perRow = Math.ceil(labels.length / rows);
  const width = perRow * entryWidth + 2 * MENU_PADDING;
  return { rows, perRow, width, ...pointAt(left + arrowLeft + ARROW_WIDTH / 2, width, window.width) };
}

export const LABEL_SIZE = oneLineSize(TEXT_SIZE.small, TEXT_SIZE.tiny);
export const LARGEST_FONT_SCALE = 1.2;
/** How wide one is, on average. */
const LETTER = LABEL_SIZE * 0.5;
const BESIDE_LABEL = 6;

/** Of the longer line, once a label is broken where that is best. */
function lettersInTwoLines(label: string): number {
  // Chinese, Japanese and Korean have letters of double width, and lines may end after each.
  if (/[\u3040-\u9fff\uac00-\ud7af]/.test(label)) return 2 * Math.ceil(label.length / 2);
  const breaks = [...label.matchAll(/ |$/g)].map(({ index }) => index);
  return Math.min(...breaks.map((index) => Math.max(index, label.length - index - 1)));
}

/** Lays a menu out so that its arrow points there, as far as the window lets it. */
function pointAt(target: number, width: number, windowWidth: number) {
  const left = Math.min(Math.max(EDGE, target - width / 2), windowWidth - EDGE - width);
  const arrowLeft = Math.max(EDGE, Math.min(target - left - ARROW_WIDTH / 2, width - EDGE - ARROW_WIDTH));
  return { left, arrowLeft };
}
