export {
  type BackRouter,
  navigationFallbacks,
  normalizeReturnTo,
  replaceBackByPolicy,
  resolveBackTarget,
  withReturnTo,
} from './backPolicy';
export { useStepBack } from './useStepBack';
