export { AnimatedCheckbox } from './AnimatedCheckbox';
export { CelebrationParticle } from './CelebrationParticle';
export { celebrationStyles, PARTICLE_COLORS, SUCCESS_GREEN } from './celebrationStyles';
export { NiceText } from './NiceText';
