/** One kind of food in the fridge. */
export interface FridgeItem {
  /** Until the service has named it, the time at which it was added here. */
  id: number;
  name: string;
  /** An emoji, or the name of one. */
  icon: string;
  /** A key of `FRIDGE_CATEGORIES`. */
  category: string;
  /** 0 once it is used up. */
  quantity: number;
  unit: string;
  storageType: 'refrigerated' | 'frozen' | 'room_temp';
  expiryDate?: string | null;
  addedAt: string;
  updatedAt: string;
  isConsumed: boolean;
  /** When it was last changed on this device. */
  clientUpdatedAt?: string;
  clientId?: string;
}
