import { Easing, ReduceMotion } from 'react-native-reanimated';

/** The story is all motion: it plays in full, whatever the device asks for. */
export const ALWAYS = { reduceMotion: ReduceMotion.Never };

/** All of them shoot past their end before they settle. */
export const SPRING_CONFIG = {
  default: { damping: 12, stiffness: 120, mass: 1, ...ALWAYS },
  gentle: { damping: 15, stiffness: 100, mass: 1, ...ALWAYS },
  bouncy: { damping: 10, stiffness: 150, mass: 1, ...ALWAYS },
  snappy: { damping: 18, stiffness: 200, mass: 0.8, ...ALWAYS },
};

const easing = Easing.out(Easing.cubic);

export const TIMING_CONFIG = {
  fast: { duration: 300, easing, ...ALWAYS },
  medium: { duration: 500, easing, ...ALWAYS },
  slow: { duration: 800, easing, ...ALWAYS },
};

/** When an element of a card sets off, by what it is there. */
export const STAGGER_DELAYS = { title: 0, mainStat: 100, visual: 200, secondary: 300, footnote: 400 };

/** Where each digit of a year comes from. */
export const YEAR_DIGIT_SCATTER_POSITIONS = [
  { translateX: -100, translateY: -80, rotate: -15 },
  { translateX: 120, translateY: -60, rotate: 20 },
  { translateX: -80, translateY: 100, rotate: 12 },
  { translateX: 100, translateY: 80, rotate: -18 },
];

export const CARD_SLIDE_CONFIGS = {
  fromBottom: {
    initial: { translateY: 100, opacity: 0, scale: 0.95 },
    final: { translateY: 0, opacity: 1, scale: 1 },
  },
  fromTop: {
    initial: { translateY: -80, opacity: 0, scale: 0.95 },
    final: { translateY: 0, opacity: 1, scale: 1 },
  },
  fadeScale: { initial: { opacity: 0, scale: 0.8 }, final: { opacity: 1, scale: 1 } },
};

export const MEDAL_ROTATION = { duration: 1500, targetRotation: 360, scaleSequence: [1, 1.15, 1] };
