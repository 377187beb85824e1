import type { MessageMenuPosition } from '../types';

interface Size {
  width: number;
  height: number;
}

/** The least width of one entry. */
export const ENTRY_WIDTH = 58;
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

/** Lays a menu out so that its arrow points there, as far as the window lets it. */
function pointAt(target: number, width: number, windowWidth: number) {
  const left = Math.min(Math.max(EDGE, target - width / 2), windowWidth - EDGE - width);
  const arrowLeft = Math.max(EDGE, Math.min(target - left - ARROW_WIDTH / 2, width - EDGE - ARROW_WIDTH));
  return { left, arrowLeft };
}
