export {
  navigationFallbacks,
  normalizeReturnTo,
  replaceBackByPolicy,
  resolveBackTarget,
  withReturnTo,
} from './backPolicy';
export { openOnce } from './openOnce';
export { useStepBack } from './useStepBack';
