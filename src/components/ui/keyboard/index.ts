export { type AdjustableOptions, adjustable } from './adjustable';
export { tabStop } from './tabStop';
