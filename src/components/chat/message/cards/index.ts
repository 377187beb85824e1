export { CardFrame, type CardFrameProps } from './CardFrame';
export { type CardIcon, CardLabel, CardLabels, CardRow } from './CardRow';
export { type CardPress, useCardPress } from './useCardPress';
