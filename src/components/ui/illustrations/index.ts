export { PAPER as ILLUSTRATION_BACKGROUND } from '@/components/ui/theme';
export { Illustration } from './Illustration';
export {
  getCardIllustration,
  getTaskIllustration,
  ILLUSTRATION_IMAGES,
  type Picture,
} from './illustrationImages';
export { LOGO_IMAGE, Logo } from './Logo';
