export { Donut } from './Donut';
export { ProgressRing } from './ProgressRing';
