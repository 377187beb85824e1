/** In the order in which they are offered, each with a glyph of the material set. */
export const FRIDGE_CATEGORIES = [
  { key: 'food', icon: 'rice', color: '#FF9500' },
  { key: 'beverages', icon: 'cup', color: '#007AFF' },
  { key: 'fruits', icon: 'fruit-watermelon', color: '#FF6B35' },
  { key: 'vegetables', icon: 'carrot', color: '#34C759' },
  { key: 'meat', icon: 'food-drumstick', color: '#FF3B30' },
  { key: 'fast_food', icon: 'hamburger', color: '#AF52DE' },
  { key: 'snacks', icon: 'candy', color: '#FFCC00' },
  { key: 'condiments', icon: 'shaker-outline', color: '#C46B5A' },
  { key: 'other', icon: 'grid', color: '#8E8E93' },
] as const;

export type FridgeCategory = (typeof FRIDGE_CATEGORIES)[number];

export const getFridgeCategory = (category: string | null | undefined): FridgeCategory =>
  FRIDGE_CATEGORIES.find(({ key }) => key === category) ?? FRIDGE_CATEGORIES[8];
