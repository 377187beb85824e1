/** Where a strewn element comes to rest. */
export const SETTLED_STATE = { translateX: 0, translateY: 0, rotate: 0, scale: 1, opacity: 1 };

const INTENSITIES = {
  low: { translate: 30, rotate: 5, scale: 0.1 },
  medium: { translate: 80, rotate: 15, scale: 0.2 },
  high: { translate: 150, rotate: 25, scale: 0.3 },
};

/** Somewhere below its place, unseen, for an element to come from. */
export function generateScatterState(intensity: keyof typeof INTENSITIES = 'medium'): typeof SETTLED_STATE {
  const { translate, rotate, scale } = INTENSITIES[intensity];
  return {
    translateX: eitherWay(translate),
    translateY: 100 + Math.random() * translate,
    rotate: eitherWay(rotate),
    scale: 0.5 + Math.random() * scale,
    opacity: 0,
  };
}

/** The cells of a heat map set off one after the other within this time. */
const HEATMAP_MS = 800;

export const getHeatmapDominoDelay = (index: number, total: number): number => (index / total) * HEATMAP_MS;

/** Where a keyword comes from, and when: the words that matter most come last. */
export function getKeywordScatterConfig(index: number, isCore: boolean) {
  return {
    scatter: {
      translateX: eitherWay(20),
      translateY: 150 + Math.random() * 100,
      opacity: 0,
      scale: isCore ? 0.5 : 0.3,
    },
    delay: (isCore ? 400 : 200) + 50 * index,
  };
}

const eitherWay = (most: number) => (Math.random() - 0.5) * 2 * most;
