import type { DoodleName } from '@/domain/vocabulary/doodleNames';

/** In the order in which they are offered, each with a glyph of the material set. */
export const FRIDGE_CATEGORIES = [
  { key: 'food', icon: 'rice', color: '#FF9500', doodle: 'rice' },
  { key: 'beverages', icon: 'cup', color: '#007AFF', doodle: 'milk' },
  { key: 'fruits', icon: 'fruit-watermelon', color: '#FF6B35', doodle: 'apple' },
  { key: 'vegetables', icon: 'carrot', color: '#34C759', doodle: 'greens' },
  { key: 'meat', icon: 'food-drumstick', color: '#FF3B30', doodle: 'drumstick' },
  { key: 'fast_food', icon: 'hamburger', color: '#AF52DE', doodle: 'burger' },
  { key: 'snacks', icon: 'candy', color: '#FFCC00', doodle: 'icecream' },
  { key: 'condiments', icon: 'shaker-outline', color: '#C46B5A', doodle: 'sauce' },
  { key: 'other', icon: 'grid', color: '#8E8E93', doodle: 'box' },
] as const satisfies { key: string; icon: string; color: string; doodle: DoodleName }[];

export type FridgeCategory = (typeof FRIDGE_CATEGORIES)[number];

export const getFridgeCategory = (category: string | null | undefined): FridgeCategory =>
  FRIDGE_CATEGORIES.find(({ key }) => key === category) ?? FRIDGE_CATEGORIES[8];
