export { type AdjustableOptions, adjustable } from './adjustable';
export { arrowKeys } from './arrowKeys';
export { useReadingOrder } from './readingOrder';
export { tabStop } from './tabStop';
