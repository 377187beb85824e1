import type { DoodleName } from '@/domain/vocabulary/doodleNames';
import { getFridgeCategory } from './fridgeCategories';

export const FRIDGE_STORAGE_TYPES = [
  { key: 'refrigerated', doodle: 'fridge' },
  { key: 'frozen', doodle: 'snowflake' },
  { key: 'room_temp', doodle: 'house' },
] as const satisfies { key: string; doodle: DoodleName }[];

export type StorageType = (typeof FRIDGE_STORAGE_TYPES)[number]['key'];

export const DEFAULT_STORAGE_TYPE: StorageType = 'refrigerated';

/** Those that the form offers; items may have others. */
export const FRIDGE_UNITS = [
  'piece',
  'box',
  'item',
  'bottle',
  'bag',
  'jin',
  'pack',
  'can',
  'liter',
  'ml',
  'gram',
] as const;

/** By one tap, in the fridge and in the cabinet. */
export const QUICK_QUANTITY_OPTIONS = [1, 2, 3, 5, 10, 20, 50, 100] as const;

/** What stands for an item: its category, or what its icon says where it has none. */
export function fridgeItemDoodle(icon: string, category: string): DoodleName {
  const { key, doodle } = getFridgeCategory(category);
  return key === 'other' ? (ICON_DOODLES[icon] ?? doodle) : doodle;
}

const ICON_DOODLES: Record<string, DoodleName | undefined> = {
  bottle: 'milk',
  apple: 'apple',
  meat: 'drumstick',
  leaf: 'greens',
};
