/** A supply in the household's cabinet. */
export interface CabinetItem {
  /** Negative until the service has named it. */
  id: number;
  userId: string;
  categoryId: number | null;
  name: string;
  icon: string;
  brand: string | null;
  quantity: number;
  unit: string;
  tags: string[];
  expiryDate: string | null;
  purchaseDate: string | null;
  openedDate: string | null;
  /** How long one unit lasts. */
  consumptionDays: number | null;
  consumptionStartDate: string | null;
  status: 'active' | 'empty' | 'archived';
  lowStockNotified: boolean;
  imageUrl: string | null;
  notes: string | null;
  addedAt: string;
  updatedAt: string;
  category: CabinetCategory | null;
  /** The service's own summary. */
  consumption: object | null;
  /** When it was last changed on this device. */
  clientUpdatedAt?: string;
  serverUpdatedAt?: string;
}

/** A drawer of the cabinet, as the user has named it. */
export interface CabinetCategory {
  /** Negative until the service has named it. */
  id: number;
  userId: string;
  /** A key of `CABINET_TYPES`. */
  type: string;
  name: string;
  /** Null for those of the type. */
  icon: string | null;
  color: string | null;
  sortOrder: number;
  createdAt: string;
  updatedAt: string;
  items: CabinetItem[];
  itemCount: number;
}

/** What a form or a card changes; the service leaves alone what is not named. */
export type CabinetItemInput = Partial<
  Pick<
    CabinetItem,
    | 'name'
    | 'icon'
    | 'categoryId'
    | 'brand'
    | 'quantity'
    | 'unit'
    | 'tags'
    | 'expiryDate'
    | 'purchaseDate'
    | 'consumptionDays'
    | 'consumptionStartDate'
    | 'status'
    | 'imageUrl'
    | 'notes'
  >
>;

export type CabinetCategoryInput = Pick<CabinetCategory, 'name' | 'type'> &
  Partial<Pick<CabinetCategory, 'icon' | 'color'>>;
