interface Room {
  width: number;
  height: number;
  top: number;
  bottom: number;
}

/** A card is so much higher than wide. */
export const CARD_ASPECT_RATIO = 1.5;

const HEADER_AND_BUTTONS = 180;
const ENERGY_BAR = 60;

/** The largest card that leaves room for what stands above and below it. */
export function cardSizeIn({ width, height, top, bottom }: Room, hasEnergyBar: boolean) {
  const free = height - HEADER_AND_BUTTONS - top - bottom - (hasEnergyBar ? ENERGY_BAR : 0);
  const cardWidth = Math.min(width - 40, Math.max(free / CARD_ASPECT_RATIO, 200), 420);
  return { cardWidth, cardHeight: cardWidth * CARD_ASPECT_RATIO };
}

/** Whether a card that was let go so far from its place flies on. */
export function isThrown(x: number, y: number, windowWidth: number): boolean {
  'worklet';
  return Math.hypot(x, y) >= Math.min(windowWidth * 0.24, 110);
}
