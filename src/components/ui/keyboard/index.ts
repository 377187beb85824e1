export { type AdjustableOptions, adjustable } from './adjustable';
export { offStage } from './offStage';
export { tabStop } from './tabStop';
