import type { SimpleRecord } from '@/domain/records/recordWrites';
import { randomBase36 } from '@/platform/randomId';

/** A supply in the household's cabinet. */
export interface CabinetItem extends SimpleRecord {
  /** Null for what lies in no category; it may be an id from before the service named the category. */
  categoryId: number | null;
  name: string;
  /** An emoji; the usual box leaves the picture to the category. */
  icon: string;
  brand: string | null;
  /** Whole units. */
  quantity: number;
  /** A key of `CABINET_UNITS`. */
  unit: string;
  tags: string[];
  /** The first moment of the day on which it expires. */
  expiryDate: string | null;
  purchaseDate: string | null;
  openedDate: string | null;
  /** How long one unit lasts. */
  consumptionDays: number | null;
  /** When the use of the present unit began. */
  consumptionStartDate: string | null;
  status: 'active' | 'empty' | 'archived';
  imageUrl: string | null;
  notes: string | null;
  addedAt?: string;
}

/** A drawer of the cabinet, as the user has named it. */
export interface CabinetCategory extends SimpleRecord {
  /** A key of `CABINET_TYPES`. */
  type: string;
  name: string;
  /** Null for those of the type. */
  icon: string | null;
  color: string | null;
  sortOrder: number;
}

/** What a form or a card says of an item; a change names only what is new. */
export type CabinetItemInput = Omit<CabinetItem, keyof SimpleRecord | 'openedDate' | 'addedAt'> & {
  /**
   * Of how many units some were taken, as this device knew it, and a name for that: the service then takes as many off
   * what other devices have left, and only once. Without it `quantity` was counted.
   */
  taken?: { of: number; id: string };
};

export type CabinetCategoryInput = Pick<CabinetCategory, 'name' | 'type' | 'icon' | 'color'>;

export const DEFAULT_ITEM_ICON = '📦';

/** What some units less mean: the next one's days begin now, and with the last one the item is used up. */
export function withoutUnits(
  { quantity, consumptionDays }: Pick<CabinetItem, 'quantity' | 'consumptionDays'>,
  now: number,
  units = 1,
): Partial<CabinetItemInput> {
  const taken = { of: quantity, id: randomBase36(10) };
  if (quantity <= units) return { quantity: 0, taken, status: 'empty' };
  const next = { quantity: quantity - units, taken };
  return consumptionDays ? { ...next, consumptionStartDate: new Date(now).toISOString() } : next;
}
