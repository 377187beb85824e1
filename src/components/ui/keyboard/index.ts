export { type AdjustableOptions, adjustable } from './adjustable';
export { arrowKeys } from './arrowKeys';
