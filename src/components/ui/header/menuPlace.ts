export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface MenuPlaceInput {
  trigger: Box;
  windowWidth: number;
  topInset: number;
  position: 'left' | 'right';
  verticalPosition: 'above' | 'below';
  entries: number;
  hasHeader: boolean;
}

/** The least distance between a menu and the sides of the window. */
export const MENU_EDGE = 12;

const ARROW_WIDTH = 16;

/** Where a menu hangs on its trigger: its top, its distance from the side it is aligned to, and its arrow's. */
export function menuPlace(input: MenuPlaceInput) {
  const { trigger, windowWidth, topInset, position, verticalPosition, entries, hasHeader } = input;
  const below = Math.max(topInset + 44 + 6, trigger.y + trigger.height + 6);
  const height = 46 * entries + (hasHeader ? 48 : 0) + 12;
  const above = Math.max(MENU_EDGE, trigger.y - height - 10);
  const side = position === 'right' ? windowWidth - (trigger.x + trigger.width) : trigger.x;
  return {
    top: verticalPosition === 'above' ? above : below,
    side: Math.max(MENU_EDGE, side),
    arrow: Math.max(MENU_EDGE, trigger.width / 2 - ARROW_WIDTH / 2),
  };
}
