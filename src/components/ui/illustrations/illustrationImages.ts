import type { ImageSource } from 'expo-image';
import {
  type ActivityItem,
  cardIllustrationName,
  type IllustratedCard,
  type IllustrationName,
  taskIllustrationName,
} from '@/domain/vocabulary';

/** A picture that ships with the app, as the image view takes it. */
export type Picture = number | ImageSource;

/** Square scenes on paper; show them scaled to cover their frame. */
export const ILLUSTRATION_IMAGES: Readonly<Record<IllustrationName, Picture>> = {
  breakfast: require('../../../../assets/images/illustrations/breakfast.webp'),
  coffee: require('../../../../assets/images/illustrations/coffee.webp'),
  cook: require('../../../../assets/images/illustrations/cook.webp'),
  journal: require('../../../../assets/images/illustrations/journal.webp'),
  laptop: require('../../../../assets/images/illustrations/laptop.webp'),
  market: require('../../../../assets/images/illustrations/market.webp'),
  read: require('../../../../assets/images/illustrations/read.webp'),
  sleep: require('../../../../assets/images/illustrations/sleep.webp'),
  stretch: require('../../../../assets/images/illustrations/stretch.webp'),
  sunset: require('../../../../assets/images/illustrations/sunset.webp'),
  walk: require('../../../../assets/images/illustrations/walk.webp'),
  water: require('../../../../assets/images/illustrations/water.webp'),
};

/** The picture for an action card of the what's-next deck. */
export function getCardIllustration(card: IllustratedCard): Picture {
  return ILLUSTRATION_IMAGES[cardIllustrationName(card)];
}

/** The picture for a task, or for anything that has at least a title. */
export function getTaskIllustration(item: ActivityItem | null | undefined): Picture {
  return ILLUSTRATION_IMAGES[taskIllustrationName(item)];
}
